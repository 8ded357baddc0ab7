/*
 * Lets the merchant enter a coupon code, has it validated and shows the result. It starts as a
 * single button and opens into a field that is either being edited, being checked or applied. It
 * keeps its own state and takes no part in the form around it, so a wrong code does not hold up
 * saving the tab.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { VALIDATE_COUPON_MUTATION } from '#/features/activation/documents';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { LinkButton } from '#/shared/components/buttons/LinkButton';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { describeCoupon } from './describeCoupon';

/**
 * Prepares an animation for the next change of layout only, so it has to be called before each
 * state change that moves something.
 */
function animateNextLayout() {
  LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
}

/** Shows what a coupon is worth. The server remembers the code itself. */
export function CouponEntry() {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const [isOpen, setIsOpen] = useState(false);
  const [code, setCode] = useState('');
  const [errorText, setErrorText] = useState('');
  // Locks the field, so that the code on the screen remains the one that was accepted.
  const [isApplied, setIsApplied] = useState(false);

  const { send, isSending } = useRequest(VALIDATE_COUPON_MUTATION, {
    subject: () => t('contactDetails.couponCodeInputLabel'),
    onSuccess: (coupon) => {
      setIsApplied(true);
      show({ variant: 'positive', title: describeCoupon(t, coupon) });
    },
    // An answer without a message of its own means that the code is not valid, and gets a fixed
    // text. A refusal with a message, or a request that got no answer, shows the message it came
    // with.
    onFailure: ({ answer, message }) =>
      setErrorText(answer && !answer.message ? t('contactDetails.invalidCouponCode') : message),
  });

  // An error belongs to the code that was sent, so it goes as soon as the text changes.
  const changeCode = (typed: string) => {
    setCode(typed);
    setErrorText('');
  };

  const applyCode = () => {
    animateNextLayout();
    // The button is disabled only for an empty string. A code of two spaces gets past that and is
    // stopped here, before anything is sent.
    if (!code.trim()) return setErrorText(t('contactDetails.emptyCouponCodeErrorText'));
    setErrorText('');
    send({ code: code.trim() });
  };

  // Goes through changeCode so that the text and any error are cleared together. Dropping
  // isApplied unlocks the field and brings back the button to apply.
  const removeCode = () => {
    animateNextLayout();
    changeCode('');
    setIsApplied(false);
  };

  // Nothing closes the entry again, so it stays open for as long as the component is mounted.
  if (!isOpen) {
    return (
      <View margin={[0, 0, 0, '-24px']}>
        <Button
          variant="tertiary"
          size="large"
          onClick={() => {
            animateNextLayout();
            setIsOpen(true);
          }}
        >
          {t('contactDetails.gotCouponCodeText')}
        </Button>
      </View>
    );
  }
  // The spinner takes the place of both buttons while a code is being checked, so it can't be sent
  // twice or removed halfway.
  return (
    <View gap={1}>
      <TextInput
        label={t('contactDetails.couponCodeInputLabel')}
        placeholder={t('contactDetails.couponCodePlaceholder')}
        autoCapitalize="none"
        value={code}
        onChange={changeCode}
        errorText={errorText}
        disabled={isApplied || isSending}
      />
      <View flexDirection="row" justifyContent="flex-end">
        {isSending && <Spinner size="small" />}
        {!isSending && isApplied && (
          <LinkButton variant="link" onClick={removeCode}>
            {t('contactDetails.removeCode')}
          </LinkButton>
        )}
        {!isSending && !isApplied && (
          <LinkButton variant="link" disabled={!code} onClick={applyCode}>
            {t('contactDetails.applyCode')}
          </LinkButton>
        )}
      </View>
    </View>
  );
}
