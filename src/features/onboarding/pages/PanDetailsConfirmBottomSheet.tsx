/*
 * Shows the names found for the merchant's PANs in a bottom sheet and waits for a yes or a change
 * of mind. It holds no state of its own: the caller opens it through a prop and hears the answer
 * through two callbacks. Whether there is a business name decides the layout: two labelled names
 * under a heading, or the promoter's name inside the heading itself.
 */
import { useTranslation } from '#/i18n/i18n';
import { BottomSheet, BottomSheetBody } from '#/quarl/BottomSheet';
import { Illustration } from '#/quarl/Illustration';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import type { PanNames } from './panForm';

type PanDetailsConfirmBottomSheetProps = {
  /**
   * Neither button closes the sheet here, so the caller has to turn this off after a confirmation
   * as well as after onClose.
   */
  visible: boolean;
  /**
   * An empty or undefined businessName means a personal PAN: { promoterPanName: 'A', businessName:
   * '' } gives the panCard picture and centred text.
   */
  names: PanNames;
  /** Also by the button that leads back to the PAN. */
  onClose: () => void;
  /**
   * Runs on the confirm button alone. A dismissed sheet goes to onClose, so leaving it doesn't
   * count as a yes.
   */
  onConfirm: () => void;
};

/** Asks whether those whom the tax office knows by the PANs are the merchant. */
export function PanDetailsConfirmBottomSheet(props: PanDetailsConfirmBottomSheetProps) {
  const { visible, names, onClose, onConfirm } = props;
  // The picture, the wording, the alignment and the description all hang on businessName and have
  // to stay in step when a layout is changed.
  const { promoterPanName, businessName } = names;
  const { t } = useTranslation();
  return (
    <BottomSheet isOpen={visible} onDismiss={onClose}>
      <BottomSheetBody>
        <View gap={2} padding={[0, 3, 2]}>
          <View alignItems="center">
            <Illustration name={businessName ? 'businessPanCard' : 'panCard'} />
          </View>
          {businessName ? (
            <>
              <Text size="xlarge" weight="bold" accessibilityRole="header">
                {t('panDetailsOnboarding.confirmBottomSheetHeading')}
              </Text>
              <Text>
                {t('panDetailsOnboarding.confirmBottomSheetName')}
                <Text weight="bold">{promoterPanName}</Text>
              </Text>
              <Text>
                {t('panDetailsOnboarding.confirmBottomSheetBusinessName')}
                <Text weight="bold">{businessName}</Text>
              </Text>
            </>
          ) : (
            <Text size="large" weight="bold" align="center" accessibilityRole="header">
              {t('panDetailsOnboarding.confirmBottomSheetBusinessPANSubHeading')}
              {'\n'}
              {promoterPanName}
            </Text>
          )}
          <Text size="small" color="shade.960" align={businessName ? 'left' : 'center'}>
            {businessName
              ? t('panDetailsOnboarding.confirmBottomSheetBusinessPANDescription')
              : t('panDetailsOnboarding.confirmBottomSheetPersonalPANDescription')}
          </Text>
          <View flexDirection="row" flexWrap="wrap-reverse" justifyContent="space-between">
            <Button variant="tertiary" size="large" onClick={onClose}>
              {t('panDetailsOnboarding.confirmBottomSheetChangeButton')}
            </Button>
            <Button size="large" onClick={onConfirm} testID={testId('pan-confirm-button')}>
              {t('panDetailsOnboarding.confirmBottomSheetConfirmButton')}
            </Button>
          </View>
        </View>
      </BottomSheetBody>
    </BottomSheet>
  );
}
