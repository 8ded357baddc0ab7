/*
 * Shows the payment handle's field in its states, its sharing sheets and its greeting screen, all
 * within an app frame. The buttons of the Home screen either set the state that the sheets are
 * drawn from, or navigate to the greeting screen with a slug in the params. The sheets report back
 * through callbacks, which move the step and count the shares.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { PaymentHandleOnBoarding } from '#/features/products/handle/greeting/PaymentHandleOnBoarding';
import { PaymentHandleTextInput } from '#/features/products/handle/PaymentHandleTextInput';
import {
  PaymentHandleSheets,
  type PaymentHandleStep,
} from '#/features/products/handle/sharing/PaymentHandleSheets';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { SnackbarProvider } from '#/shared/components/snackbar/SnackbarProvider';
import { AppFrame } from '../AppFrame';
import { Example } from '../Example';

/**
 * The keys are the labels of the buttons and the values the slugs they share, so a new case needs
 * one more entry here.
 */
const SLUGS = { 'A handle': 'lotusandloom', 'No handle yet': '' };

/**
 * The second field's sample is 30 characters long with its hyphens, which shows how the field
 * copes with a slug of that length.
 */
function Handles() {
  const { navigate } = useAppNavigation();
  // Belongs to the editable field alone: typing there changes neither the two fixed fields above
  // it nor the slug that the sheets get.
  const [slug, setSlug] = useState('lotusandloom');
  const [sharedSlug, setSharedSlug] = useState<string>();
  // Undefined until a button is pressed. After that the sheets move it themselves through onStep,
  // so the step has to live here and be passed back down.
  const [step, setStep] = useState<PaymentHandleStep>();
  const [shares, setShares] = useState(0);

  return (
    <View padding={[0, 2]}>
      <Example title="The field, on show and for typing" isDark direction="column">
        <PaymentHandleTextInput value="lotusandloom" buttonText="Share" />
        <PaymentHandleTextInput value="the-longest-slug-has-30-letter" buttonText="Edit" />
        <PaymentHandleTextInput value={slug} onChange={setSlug} isEditable buttonText="Save" />
        <PaymentHandleTextInput isLoading />
      </Example>
      <Example title="Shared">
        {Object.entries(SLUGS).map(([title, value]) => (
          <Button
            key={title}
            size="small"
            onClick={() => {
              // React batches the two updates of one click, so the sheets get the new slug and the
              // new step in the same render.
              setSharedSlug(value);
              setStep('share');
            }}
          >
            {title}
          </Button>
        ))}
        <Text>Times shared: {shares}</Text>
      </Example>
      <Example title="A screen of its own">
        <Button
          size="small"
          onClick={() =>
            navigate(RouteNames.PAYMENT_HANDLE, { paymentHandleSlug: '@lotusandloom' })
          }
        >
          New handle
        </Button>
      </Example>
      <PaymentHandleSheets
        step={step}
        onStep={setStep}
        paymentHandleSlug={sharedSlug ?? ''}
        businessLabel="Lotus & Loom"
        screenName={AppScreenNames.HOME}
        onShared={() => setShares(shares + 1)}
      />
    </View>
  );
}

export default function PaymentHandles() {
  return (
    <SnackbarProvider>
      <View height={100} margin={[0, -2]}>
        <AppFrame screens={{ Home: Handles, PaymentHandle: PaymentHandleOnBoarding }} />
      </View>
    </SnackbarProvider>
  );
}
