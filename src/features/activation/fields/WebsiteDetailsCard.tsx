/*
 * Asks by radio buttons whether the merchant has a website, and shows the details of the chosen
 * answer under it. The choice is read from and written to the form's `hasWebsite`, so the card has
 * no state of its own. When a reviewer has asked about `businessWebsite`, the comment and the box
 * for an answer come above the question. The same `clarificationFields` also go to the card, whose
 * context the analytics hooks read.
 */
import type { ReactNode } from 'react';
import { LayoutAnimation } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { RadioGroup } from '#/quarl/old/RadioGroup';
import { View } from '#/quarl/old/View';
import { useFormContext } from '#/shared/forms/useFormContext';
import { ActivationCard, type ClarificationFields } from './ActivationCard';
import { Bullet } from './Bullet';
import { ReviewerComment } from './ReviewerComment';
import { WebsiteAddress } from './WebsiteAddress';

type WebsiteDetailsCardProps = { clarificationFields?: ClarificationFields };

/** Below the text of a choice, not below its ring. */
function Detail({ children }: { children: ReactNode }) {
  return (
    <View gap={1} padding={[0, 0, 1, 4]}>
      {children}
    </View>
  );
}

/** Whether the merchant's customers pay on a website or in an app of its own: `hasWebsite`. */
export function WebsiteDetailsCard({ clarificationFields }: WebsiteDetailsCardProps) {
  const { t } = useTranslation();
  const { values, setFieldValue } = useFormContext<{ hasWebsite: boolean }>();
  // A missing value counts as false, so the "none" option is then shown as chosen.
  const { hasWebsite } = values;

  // The animation applies to the next layout change, so it has to be configured before the form
  // value is set. Only `hasWebsite` is written: choosing "none" removes the address field from the
  // screen but leaves the form's `businessWebsite` as it was, and the text is there again on
  // return.
  const choose = (option: string) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setFieldValue('hasWebsite', option === 'website');
  };

  return (
    <ActivationCard
      title={t('activation.websiteCardTitle')}
      eventTitle="Website Details Card"
      tab="businessOverview"
      clarificationFields={clarificationFields}
    >
      <ReviewerComment
        name="businessWebsite"
        comment={clarificationFields?.businessWebsite}
        eventName="Business Website"
      />
      <View>
        <RadioGroup
          value={hasWebsite ? 'website' : 'none'}
          onChange={choose}
          accessibilityLabel={t('activation.websiteCardTitle')}
        >
          <RadioGroup.Option value="none" title={t('activation.labelNoWebsite')} />
          {!hasWebsite && (
            <Detail>
              <Bullet>{t('activation.noWebsiteHelpText1')}</Bullet>
              <Bullet>{t('activation.noWebsiteHelpText2')}</Bullet>
            </Detail>
          )}
          <RadioGroup.Option value="website" title={t('activation.labelLiveWebsite')} />
        </RadioGroup>
        {/* The address field stands outside the radio group, which takes the arrow keys. */}
        {hasWebsite && (
          <Detail>
            <WebsiteAddress />
          </Detail>
        )}
      </View>
    </ActivationCard>
  );
}
