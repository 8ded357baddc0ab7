/*
 * Lets someone walk through the tap on glass flow inside the kit's page, starting from two
 * buttons. The default export hands the screens to an app frame, with the local list of buttons as
 * Home, and the buttons move on by route name. The snackbar provider stands around the frame, so
 * that all its screens share one.
 */
import { PaymentLinkCreateSuccess } from '#/features/paymentLinks/create/PaymentLinkCreateSuccess';
import { TapOnGlassPayment } from '#/features/products/cardTap/TapOnGlassPayment';
import { TapOnGlassPaymentCreate } from '#/features/products/cardTap/TapOnGlassPaymentCreate';
import { TapOnGlassSetup } from '#/features/products/cardTap/TapOnGlassSetup';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { SnackbarProvider } from '#/shared/components/snackbar/SnackbarProvider';
import { AppFrame } from '../AppFrame';
import { Example } from '../Example';

/** No screen of the app leads here yet. */
function Payments() {
  // The hook is called in a component that is itself passed as a screen, so it runs below the
  // frame and not beside it. Set up passes no params, while Take a payment sends isTestPayment as
  // false.
  const { navigate } = useAppNavigation();
  return (
    <View padding={[0, 2]}>
      <Example title="Card payments">
        <Button size="small" onClick={() => navigate(RouteNames.TAP_ON_GLASS_SETUP)}>
          Set up
        </Button>
        <Button
          size="small"
          onClick={() => navigate(RouteNames.TAP_ON_GLASS_PAYMENT_CREATE, { isTestPayment: false })}
        >
          Take a payment
        </Button>
      </Example>
    </View>
  );
}

/**
 * Except for Home, the keys are shorthand: the name of the import is also the name of the screen,
 * so renaming an import renames its key.
 */
export default function CardTap() {
  return (
    <SnackbarProvider>
      <View height={100} margin={[0, -2]}>
        <AppFrame
          screens={{
            Home: Payments,
            TapOnGlassSetup,
            TapOnGlassPaymentCreate,
            TapOnGlassPayment,
            PaymentLinkCreateSuccess,
          }}
        />
      </View>
    </SnackbarProvider>
  );
}
