/*
 * Draws the PAN inputs of a form, and the name inputs that the caller's list asks for. The
 * promoter's PAN is drawn whatever the list says; the other inputs appear if their names are in
 * it. Two small wrappers hold the settings that PAN inputs and name inputs share. The inputs are
 * given a name but no value, and on blur they report to the page's tracker.
 */
import type { createPageTracker } from '#/features/onboarding/pager/pageEvents';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField, type TextFieldProps } from '#/shared/forms/TextField';
import { testId } from '#/shared/theme/testIds';
import type { PanField } from './panForm';

function PartTitle({ children }: { children: string }) {
  return (
    <Text weight="bold" accessibilityRole="header">
      {children}
    </Text>
  );
}

/**
 * The two settings follow the spread, so they win over the same props from a caller.
 */
function PanTextField(props: TextFieldProps) {
  return <TextField {...props} autoCapitalize="characters" edit={removeSeparators} />;
}

/**
 * The promoter's name and the business's name share this label and help text, which also win over
 * a caller's props. The field name, the blur handler and the test id pass through.
 */
function NameField(props: TextFieldProps) {
  const { t } = useTranslation();
  return (
    <TextField
      {...props}
      label={t('panDetailsOnboarding.authorizedSignatoryName')}
      helpText={t('activation.contactNameHelpText')}
      autoCapitalize="none"
    />
  );
}

type PanFieldsProps = {
  /** Those that the merchant fills in. */
  fields: readonly PanField[];
  /**
   * Affects just the label of the first PAN: 'UNREGISTERED' gets a wording of its own, while null
   * and undefined get the same one as the other types.
   */
  type: MerchantBusinessTypeEnum | null | undefined;
  trackField: ReturnType<typeof createPageTracker>['trackField'];
};

/** The PANs of the owner and the business, each with its name where the merchant has to give that. */
export function PanFields({ fields, type, trackField }: PanFieldsProps) {
  const { t } = useTranslation();
  // Titles part the two groups once there is a company PAN and a third field. ['promoterPan',
  // 'companyPan'] has two entries and gets none; with 'promoterPanName' added there are three, and
  // both titles appear.
  const hasTitles = fields.includes('companyPan') && fields.length > 2;
  return (
    <>
      {hasTitles && <PartTitle>{t('panDetailsOnboarding.personalPanTitle')}</PartTitle>}
      <PanTextField
        name="promoterPan"
        label={t(
          type === 'UNREGISTERED'
            ? 'panDetailsOnboarding.personalPanTitle'
            : 'panDetailsOnboarding.personalPan',
        )}
        onBlur={() => trackField('Personal Pan')}
        testID={testId('personal-pan-activation-field')}
      />
      {fields.includes('promoterPanName') && (
        <NameField
          name="promoterPanName"
          onBlur={() => trackField('Personal Pan Name')}
          testID={testId('personal-pan-name-activation-field')}
        />
      )}
      {hasTitles && <PartTitle>{t('panDetailsOnboarding.businessPan')}</PartTitle>}
      {fields.includes('companyPan') && (
        <PanTextField
          name="companyPan"
          label={t('panDetailsOnboarding.businessPan')}
          onBlur={() => trackField('Business Pan')}
          testID={testId('business-pan-activation-field')}
        />
      )}
      {fields.includes('businessName') && (
        <NameField
          name="businessName"
          onBlur={() => trackField('Business Pan Name')}
          testID={testId('business-pan-name-activation-field')}
        />
      )}
    </>
  );
}
