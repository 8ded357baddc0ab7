/*
 * Draws a link that shows a plus sign and the translated word, and adds `what` for screen readers,
 * which tells several such links apart.
 */
import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/old/Link';

type AddLinkProps = { what: string; onClick: () => void; testID?: string };

export function AddLink({ what, onClick, testID }: AddLinkProps) {
  const { t } = useTranslation();
  const text = `+ ${t('createPaymentLink.add')}`;
  return (
    <Link accessibilityLabel={`${text} ${what}`} onClick={onClick} testID={testID}>
      {text}
    </Link>
  );
}
