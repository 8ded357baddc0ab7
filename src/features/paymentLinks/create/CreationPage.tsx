/*
 * Gathers the data of a new payment link, or of a copy of another one, and leads to the sheet that
 * creates it. The form lives in a reducer here; the amount card, the description, the settings and
 * the sheet all send their changes through `edit`, which drops them while a link is being created.
 * The next button checks the length of the amount and opens the sheet, whose button starts the
 * creation through `usePaymentLinkCreation`. That hook is given the means to close the sheet. The
 * close button leaves by way of `useLeaveQuestion`.
 */
import { type Dispatch, useEffect, useReducer, useRef, useState } from 'react';
import { LayoutAnimation, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useCountry } from '#/core/country/CountryProvider';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import type { PaymentLinkForm } from '#/graphql/PaymentLinkForm';
import { useTranslation } from '#/i18n/i18n';
import { AboveKeyboard } from '#/platform/input/AboveKeyboard';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { IconButton } from '#/quarl/IconButton';
import { CloseIcon } from '#/quarl/icons/Close';
import { NightBackground } from '#/quarl/NightBackground';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { HelpWidget } from '#/shared/components/buttons/HelpWidget';
import { useHelpScroll } from '#/shared/components/buttons/useHelpScroll';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { useKeyboard } from '#/shared/components/pages/useKeyboard';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { type FieldScroller, FieldScrollView } from '#/shared/forms/FieldScrollView';
import { LeaveQuestion } from '#/shared/forms/LeaveQuestion';
import { useLeaveQuestion } from '#/shared/forms/useLeaveQuestion';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { AdditionalSettings } from './AdditionalSettings';
import { AmountCard } from './AmountCard';
import { CreateSheet } from './CreateSheet';
import { describeForm, trackOnPage } from './creationEvents';
import { DescriptionField } from './DescriptionField';
import {
  type FormAction,
  getDetailsAccordionInitialState,
  getFirstForm,
  reducer,
} from './paymentLinkForm';
import { RecentPaymentLinks } from './RecentPaymentLinks';
import { usePaymentLinkCreation } from './usePaymentLinkCreation';

/**
 * Counts the characters of the amount's text, not its value, so a decimal point takes a place too:
 * "1234567890.12" has 13 and passes, and one more digit is refused.
 */
const LONGEST_AMOUNT = 13;
/** The title stands 24 px from the top; the touch area of the button beside it begins higher. */
const TITLE_TOP = 14;
/** The title, and the upper half of the amount's card. */
const LEAST_BANNER_HEIGHT = 112;
/**
 * Half of the amount card's minimum height of 80. The card starts this far above the banner's
 * lower edge, so the edge runs behind its middle.
 */
const HALF_CARD = 40;
/**
 * Stands in for the bottom inset where that is smaller. With no inset the help button's extra
 * margin is 24 + 64 = 88, and with one of 34 it is 34 + 64 = 98.
 */
const LEAST_BOTTOM_INSET = 24;
const ROOM_BELOW_HELP = 64;
const HELP_HEIGHT = 64;

interface CreationPageProps {
  /** What a copy takes over from another link. */
  paymentLinkDetails?: Partial<PaymentLinkForm>;
}

export function CreationPage({ paymentLinkDetails }: CreationPageProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const { goBack } = useAppNavigation();
  const { activeCurrency } = useCountry();
  const maySeeLinks = useFeatureGate('paymentLink.list.showSearch');
  const showFailure = useFailureSnackbar();
  const { onScroll, buttonExpanded } = useHelpScroll();
  const { keyboardVisible } = useKeyboard();

  // Any object makes the page a copy, even one without fields; only `undefined` means a new link.
  const duplicateLink = paymentLinkDetails !== undefined;
  // The form is built on the first render only. A later change of the active currency or of the
  // details passed in does not overwrite what the user has entered.
  const [form, dispatch] = useReducer(reducer, undefined, () =>
    getFirstForm(activeCurrency, paymentLinkDetails),
  );
  // Also worked out once; from then on only a press on the section's header changes it.
  const [isExpanded, setIsExpanded] = useState(() =>
    getDetailsAccordionInitialState(paymentLinkDetails),
  );
  const [footerHeight, setFooterHeight] = useState(0);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const creation = usePaymentLinkCreation(form, {
    duplicateLink,
    // The sheet's state is kept here, so the hook needs this callback to close it.
    closeSheet: () => setIsSheetOpen(false),
  });
  /** The form is closed while the link is being created, since changes would no longer reach it. */
  const edit: Dispatch<FormAction> = (action) => {
    // The one place where `dispatch` is called. The children get `edit` instead, so a late change
    // is dropped even if it comes from a control that is not disabled itself.
    if (!creation.isCreating) dispatch(action);
  };
  // With `hasChanges` fixed to true, a form nobody has touched is treated like a changed one.
  const { leave, question } = useLeaveQuestion({ hasChanges: true, onLeave: goBack });

  const trackUse = (objectName: string, actionName: string, properties?: object) =>
    trackOnPage(objectName, actionName, { duplicateLink, ...properties });

  const scroller = useRef<FieldScroller>(null);
  const fields = useRef<View>(null);
  // Starts with the first state, so a page that opens with the settings unfolded does not scroll
  // by itself. Only the step from folded to unfolded does, and by the time the effect runs the
  // rows are there to be scrolled to.
  const wasExpanded = useRef(isExpanded);
  useEffect(() => {
    // The help button would lie over the last setting.
    if (isExpanded && !wasExpanded.current) scroller.current?.showEnd(fields.current, HELP_HEIGHT);
    wasExpanded.current = isExpanded;
  }, [isExpanded]);

  const cancelPaymentLinkCreation = () => {
    trackUse('Payment Link Cancel', 'Clicked');
    leave();
    dismissKeyboard();
  };

  const toggleAdditionalDetailsAccordion = () => {
    // `isExpanded` still holds the old state here, so the event carries the opposite: unfolding
    // reports true. The action is named 'Expanded' in both directions, which leaves the property
    // to tell them apart.
    trackUse('Additional Details', 'Expanded', { isExpanded: !isExpanded });
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsExpanded(!isExpanded);
  };

  // The button is already disabled for amounts that are not above zero, so only the length remains
  // to be checked. The event is sent in either case, also when the amount is refused and the sheet
  // stays closed.
  const handleNext = () => {
    if (form.amount.value.length > LONGEST_AMOUNT) {
      showFailure(t('createPaymentLink.amountLimitError'));
    } else {
      setIsSheetOpen(true);
    }
    trackOnPage('Next Button', 'Clicked', describeForm(form, duplicateLink));
  };

  // Folded settings leave the banner 3/8 of the window and unfolded ones 2/8: of 800 px that is
  // 300 or 200.
  const roomyHeight = (height * (isExpanded ? 2 : 3)) / 8;
  // While the keyboard is up the banner gives its room to the fields, but it keeps enough for the
  // title and the card's upper half. With a top inset of 47 that is 47 + 112 = 159 px.
  const bannerHeight = Math.max(keyboardVisible ? 0 : roomyHeight, top + LEAST_BANNER_HEIGHT);

  // The amount card is a sibling of the scrolling part and is placed against the page, so it stays
  // put while the fields move: under a banner of 300 px its top is at 260. The next button tests
  // `!(… > 0)`, which also disables it for text that is not a number, because a comparison with
  // NaN is false.
  return (
    <View style={[styles.page, { backgroundColor: getColor(theme, 'background.300') }]}>
      <StatusBar barStyle="light-content" />
      <View style={{ height: bannerHeight }}>
        <NightBackground />
        <View style={[styles.header, { paddingTop: top + TITLE_TOP }]}>
          <Text size="large" weight="bold" color="light.900" accessibilityRole="header">
            {t('createPaymentLink.header')}
          </Text>
          <IconButton
            icon={CloseIcon}
            contrast="high"
            accessibilityLabel="Close"
            onClick={cancelPaymentLinkCreation}
            testID={testId('pl-create-cancel-button')}
          />
        </View>
      </View>

      <AmountCard
        top={bannerHeight - HALF_CARD}
        amount={form.amount}
        disabled={creation.isCreating}
        dispatch={edit}
        trackUse={trackUse}
      />

      <AboveKeyboard>
        <FieldScrollView
          ref={scroller}
          bounces={false}
          onScroll={onScroll}
          scrollEventThrottle={50}
          contentContainerStyle={styles.content}
          testID={testId('pl-create-input-data-container')}
        >
          <View ref={fields} style={creation.isCreating && styles.closed}>
            <DescriptionField
              description={form.description}
              onChange={(value) => edit({ type: 'SET_DESCRIPTION', value })}
              onBlur={() => trackUse('Payment Description', 'Filled')}
            />
            <AdditionalSettings
              form={form}
              dispatch={edit}
              isExpanded={isExpanded}
              onToggle={toggleAdditionalDetailsAccordion}
              trackUse={trackUse}
            />
          </View>
          {maySeeLinks && <RecentPaymentLinks />}
        </FieldScrollView>
        <ScreenFooter onHeight={setFooterHeight}>
          <View style={styles.footer}>
            <Button
              disabled={!(Number(form.amount.value) > 0)}
              onClick={handleNext}
              testID={testId('pl-create-next-button')}
            >
              {t('createPaymentLink.createNew')}
            </Button>
          </View>
        </ScreenFooter>
      </AboveKeyboard>

      <HelpWidget
        screen={AppScreenNames.PAYMENT_LINKS}
        expand={buttonExpanded}
        additionalBottomMargin={Math.max(bottom, LEAST_BOTTOM_INSET) + ROOM_BELOW_HELP}
        footerHeight={footerHeight}
      />
      <CreateSheet
        visible={isSheetOpen}
        onClose={() => setIsSheetOpen(false)}
        form={form}
        dispatch={edit}
        creation={creation}
        trackUse={trackUse}
      />
      <LeaveQuestion
        visible={question.visible}
        onStay={() => {
          trackOnPage('Confirmation Modal Stay', 'Clicked');
          question.onStay();
        }}
        onLeave={() => {
          // Reported before the answer is carried out, since leaving takes the user off this page.
          trackOnPage('Confirmation Modal Leave', 'Clicked');
          question.onLeave();
        }}
      />
    </View>
  );
}

/**
 * The top padding of 68 clears the lower 40 px of the card, which hang over the scrolling part,
 * and leaves 28 px before the first field. `closed` both dims the fields and keeps touches from
 * them.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 24,
    paddingRight: 12,
  },
  content: { paddingTop: 68, paddingBottom: 68 },
  closed: { opacity: 0.5, pointerEvents: 'none' },
  footer: { alignItems: 'flex-end' },
});
