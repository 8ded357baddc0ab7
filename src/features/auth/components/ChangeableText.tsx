import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/old/Link';
import { Text } from '#/quarl/old/Text';

/** Names whom the page is about, with the way to somebody else. */
export function ChangeableText({ text, onChange }: { text: string; onChange: () => void }) {
  const { t } = useTranslation();
  return (
    <Text>
      {text}
      {'  '}
      <Link onClick={onChange}>{t('login.change')}</Link>
    </Text>
  );
}
