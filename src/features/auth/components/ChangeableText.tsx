import { useTranslation } from '#/i18n/i18n';
import { LinkLine } from '#/shared/components/rows/LinkLine';

/** Names whom the page is about, with the way to somebody else. */
export function ChangeableText({ text, onChange }: { text: string; onChange: () => void }) {
  const { t } = useTranslation();
  return <LinkLine text={text} link={t('login.change')} onClick={onChange} />;
}
