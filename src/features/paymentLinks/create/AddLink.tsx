import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/old/Link';

export function AddLink({ onClick, testID }: { onClick: () => void; testID?: string }) {
  const { t } = useTranslation();
  return (
    <Link onClick={onClick} testID={testID}>
      {`+ ${t('createPaymentLink.add')}`}
    </Link>
  );
}
