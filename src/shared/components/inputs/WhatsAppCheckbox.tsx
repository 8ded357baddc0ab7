/*
 * Sets a translated checkbox beside the messenger's icon. It keeps no state: the caller passes
 * checked and must update it when onChange is called.
 */
import { useTranslation } from '#/i18n/i18n';
import { Checkbox } from '#/quarl/old/Checkbox';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { WhatsAppIcon } from './WhatsAppIcon';

type WhatsAppCheckboxProps = { checked: boolean; onChange: (checked: boolean) => void };

/** Asks whether the company may also write by WhatsApp. */
export function WhatsAppCheckbox({ checked, onChange }: WhatsAppCheckboxProps) {
  const { t } = useTranslation();
  // The box may shrink, so that a long title wraps instead of pushing the icon out of the row.
  return (
    <View flexDirection="row" alignItems="center" gap={0.5}>
      <View style={{ flexShrink: 1 }}>
        <Checkbox
          title={t('contactDetails.whatsappOptinCheckboxTitle')}
          checked={checked}
          onChange={onChange}
          testID={testId('whatsapp-checkbox')}
        />
      </View>
      <WhatsAppIcon />
    </View>
  );
}
