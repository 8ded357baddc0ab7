/*
 * Draws the editor for the payment link and joins three hooks: one keeps the slug and judges it,
 * one suggests names and one sends the change. Typed text and chosen suggestions both go through
 * changeSlug, so both are checked in the same way before Save is enabled. After a successful save
 * the screen moves on with the slug that the server returned, not with the typed one.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { PaymentHandleTextInput } from '#/features/products/handle/PaymentHandleTextInput';
import {
  fillInBrand,
  removePaymentHandleSlugPrefix,
} from '#/features/products/handle/paymentHandle';
import { useTranslation } from '#/i18n/i18n';
import { IconButton } from '#/quarl/IconButton';
import { ArrowLeftIcon } from '#/quarl/icons/ArrowLeft';
import { NightBackground } from '#/quarl/NightBackground';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { testId } from '#/shared/theme/testIds';
import { SlugAvailability, SlugFaultNotice, SlugSuggestions } from './SlugHelp';
import { useSlugCheck } from './useSlugCheck';
import { useSlugSave } from './useSlugSave';
import { useSlugSuggestions } from './useSlugSuggestions';

/**
 * Adds the screen name, so that the events of this editor all carry the same one.
 */
function track(objectName: string, actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.PAYMENT_HANDLE_EDIT,
    properties,
  });
}

/** Lets the merchant choose another name for the payment link. */
export function PaymentHandleEdit() {
  const { t } = useTranslation();
  const { goBack, navigate } = useAppNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const { params } = useAppRoute<'PaymentHandleEdit'>();
  // The slug is kept without its "@", whether it was opened with, typed or suggested, so the
  // values can be compared directly. isAvailable has three states: undefined means that there is
  // no answer, and only true enables Save, while true and false both show a notice.
  const { slug, changeSlug, isCurrent, fault, isAsking, isAvailable } = useSlugCheck(
    removePaymentHandleSlugPrefix(params?.paymentHandleSlug),
  );
  const { suggestions, isLoading: isSuggesting } = useSlugSuggestions(slug);

  // For the current name this waits until suggestions have come; for an empty field it is true at
  // once. That is why the rendering below tests suggestions again before it uses them.
  const hasSuggestions = (isCurrent && suggestions !== undefined) || fault === 'missing';
  // Depends on the flag alone, so the event goes out when the flag turns true and not again on
  // each key or new list.
  useEffect(() => {
    if (hasSuggestions) track('PH Suggestions', 'Displayed');
  }, [hasSuggestions]);

  // Any end other than "DONE" is tracked as a failure with its message. Only success navigates, so
  // after a refusal the merchant is still here with the name in the field and can try again.
  const { saveSlug, isSaving } = useSlugSave({
    onEnd: (outcome) =>
      track('PH Edit', 'Result', {
        paymentHandle: slug,
        ...(outcome.end === 'DONE'
          ? { result: 'success' }
          : { result: 'failure', failureMessage: outcome.message }),
      }),
    onSuccess: ({ paymentHandleSlug }) =>
      navigate(RouteNames.PAYMENT_HANDLE, {
        paymentHandleSlug: removePaymentHandleSlugPrefix(paymentHandleSlug),
      }),
  });

  const handleBack = () => {
    track('Back', 'Clicked');
    goBack();
  };

  // The top inset is added to the padding, so an inset of 47 gives 55px and the back button stays
  // clear of the status bar. Persisting handled taps lets a suggestion or Save react to the first
  // tap while the keyboard is open; by default that tap would only close the keyboard. The fault
  // "missing" gets no notice, since an empty field is answered with suggestions.
  return (
    <View flex={1}>
      <StatusBar barStyle="light-content" />
      <NightBackground leafWidth={480} />
      <View padding={[`${top + 8}px`, 1, 1]} alignItems="flex-start">
        <IconButton
          icon={ArrowLeftIcon}
          size="large"
          contrast="high"
          accessibilityLabel="Back"
          onClick={handleBack}
          testID={testId('back-button')}
        />
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}
      >
        <View gap={1}>
          <Text size="xxlarge" weight="bold" color="light.900" accessibilityRole="header">
            {fillInBrand(t('paymentHandle.editHandleTitle'))}
          </Text>
          <Text size="large" color="light.900">
            {t('paymentHandle.editHandleSubtitle')}
          </Text>
        </View>
        <View gap={1}>
          <PaymentHandleTextInput
            value={slug}
            onChange={changeSlug}
            isEditable
            buttonText={t(isSaving ? 'paymentHandle.saving' : 'paymentHandle.save')}
            disabled={!isAvailable || isSaving}
            onClickButton={() => saveSlug(slug)}
          />
          {hasSuggestions && suggestions && suggestions.length > 0 && (
            <SlugSuggestions
              suggestions={suggestions}
              chosen={slug}
              onChoose={(suggestion) => changeSlug(removePaymentHandleSlugPrefix(suggestion))}
            />
          )}
          {fault && fault !== 'missing' && <SlugFaultNotice fault={fault} />}
          {isAvailable !== undefined && <SlugAvailability slug={slug} isAvailable={isAvailable} />}
          {(isAsking || isSuggesting || isSaving) && <Spinner size="small" color="light.900" />}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * flexGrow lets short content fill the height of the scroll view, while longer content still
 * scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 24, paddingHorizontal: 16, paddingTop: 8 },
});
