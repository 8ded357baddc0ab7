/*
 * Lets the merchant choose between a website and an app, and takes an address for the chosen one.
 * The text belongs to the parent and comes back through `onChange`, while the chosen place and the
 * refusal of a bad address are kept here. On sending, the address is checked and completed by
 * `getFormattedUrl`; a good one goes to `onSend`, and a bad one marks the field and blocks the
 * button until the text is edited or the other place is chosen.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { AboveKeyboard } from '#/platform/input/AboveKeyboard';
import { Caption } from '#/quarl/Caption';
import { Button } from '#/quarl/old/Button';
import { RadioGroup } from '#/quarl/old/RadioGroup';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { testId } from '#/shared/theme/testIds';
import { trackOnApiKeys } from './apiKeyEvents';
import { getFormattedUrl } from './websiteUrl';

/** Where a shop may take payments. Either address goes on record the same way. */
const PLACES = {
  WEBSITE: {
    title: 'paymentGateway.websiteCardCheckboxTitle',
    label: 'paymentGateway.websiteUrlInputLabel',
    toggleLabel: 'Accept payments on website',
    fieldName: 'Enter website link',
    testName: 'website-input',
  },
  APP: {
    title: 'paymentGateway.appCardCheckboxTitle',
    label: 'paymentGateway.appUrlInputLabel',
    toggleLabel: 'Accept payments on app',
    fieldName: 'Enter app link',
    testName: 'app-input',
  },
} as const;
/**
 * Taken from the keys of `PLACES`, so a new entry there becomes a valid choice and also gets its
 * own radio button.
 */
type Place = keyof typeof PLACES;

const ON_CARD = { elementType: 'Form', location: 'Card' };

/**
 * `onChange` gets the raw text as typed, `onSend` only an address that has passed the check.
 */
interface WebsiteFormProps {
  websiteUrl: string;
  onChange: (websiteUrl: string) => void;
  isSending: boolean;
  onSend: (websiteUrl: string) => void;
}

/** Asks where the merchant will take payments. */
export function WebsiteForm({ websiteUrl, onChange, isSending, onSend }: WebsiteFormProps) {
  const { t } = useTranslation();
  // Never leaves this form: `onSend` carries the address alone, and the place matters just for
  // labels and analytics.
  const [chosenPlace, setChosenPlace] = useState<Place>('WEBSITE');
  const [isRefused, setIsRefused] = useState(false);

  // The field name follows the chosen place, so the same two events tell a website link from an
  // app link.
  const trackField = (objectName: string, actionName: string) =>
    trackOnApiKeys(objectName, actionName, {
      ...ON_CARD,
      cardTitle: 'Online Store Details',
      fieldName: PLACES[chosenPlace].fieldName,
      fieldsType: 'Text',
      screen: AppScreenNames.API_KEYS,
    });

  // The first edit after a refusal takes the error away. The animation has to be set up before the
  // state changes, since it applies to the next layout, and without an error there is nothing to
  // animate.
  const change = (text: string) => {
    if (isRefused) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsRefused(false);
    onChange(text);
  };

  const choose = (place: Place) => {
    const { toggleLabel } = PLACES[place];
    // Reported before the check below, so a tap on the place already chosen counts too, though it
    // changes nothing and keeps the text.
    trackOnApiKeys('Toggle', 'Selected', { ...ON_CARD, toggleLabel, optionSelected: place });
    if (place === chosenPlace) return;
    // Set up ahead of the state changes, so that one field fades out as the other fades in.
    LayoutAnimation.configureNext(LayoutAnimation.create(300, 'easeInEaseOut', 'opacity'));
    setChosenPlace(place);
    setIsRefused(false);
    // Both places share one text, so a website link would otherwise turn up in the app field.
    onChange('');
  };

  // The click is reported whether or not the address is good.
  const send = () => {
    trackOnApiKeys('Add Online Store CTA', 'Clicked', {
      ctaLabel: 'Add Online Store',
      ctaLocation: 'bottom of screen',
      screen: AppScreenNames.API_KEYS,
    });
    const formattedUrl = getFormattedUrl(websiteUrl);
    if (formattedUrl) onSend(formattedUrl);
    else setIsRefused(true);
  };

  return (
    <AboveKeyboard>
      <PageScrollView keyboardShouldPersistTaps="handled">
        <View gap={1} padding={[2, 3, 3]}>
          <Caption>{t('paymentGateway.websiteCardHeading')}</Caption>
          <RadioGroup
            value={chosenPlace}
            onChange={(place) => choose(place as Place)}
            accessibilityLabel={t('paymentGateway.websiteCardHeading')}
          >
            {Object.entries(PLACES).map(([place, { title, label, testName }]) => (
              <View key={place}>
                <RadioGroup.Option
                  value={place}
                  title={t(title)}
                  disabled={isSending}
                  testID={testId(`${testName}-radio-button`)}
                />
                {place === chosenPlace && (
                  <View margin={[0.5, 0, 1]}>
                    <TextInput
                      label={t(label)}
                      value={websiteUrl}
                      onChange={change}
                      onFocus={() => trackField('Form Field', 'Focus')}
                      onBlur={() => trackField('Form Details', 'Filled')}
                      errorText={isRefused ? t('paymentGateway.invalidUrlError') : undefined}
                      disabled={isSending}
                      autoCapitalize="none"
                      autoCorrect={false}
                      keyboardType="url"
                      returnKeyType="next"
                      testID={testId(testName)}
                    />
                  </View>
                )}
              </View>
            ))}
          </RadioGroup>
        </View>
      </PageScrollView>
      <ScreenFooter>
        <Button
          size="large"
          block
          disabled={websiteUrl === '' || isRefused}
          loading={isSending}
          onClick={send}
          testID={testId('add-online-store-button')}
        >
          {t('paymentGateway.addStoreText')}
        </Button>
      </ScreenFooter>
    </AboveKeyboard>
  );
}
