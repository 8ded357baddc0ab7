/*
 * Draws the notices below the slug field: names to pick, whether the typed name is free, and what
 * is wrong with it. They share one light background and keep no state. A picked name goes out
 * through onChoose, and the owner changes the field.
 */
import { Fragment, type ReactNode } from 'react';
import { constructTranslatedSentence } from '#/core/formats/text';
import {
  addPaymentHandleSlugPrefix,
  PAYMENT_HANDLE_MIN_LENGTH,
  removePaymentHandleSlugPrefix,
  type SlugFault,
} from '#/features/products/handle/paymentHandle';
import { useTranslation } from '#/i18n/i18n';
import { CheckCircle } from '#/quarl/icons/CheckCircle';
import { Failure } from '#/quarl/icons/Failure';
import { Link } from '#/quarl/old/Link';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { CORNER } from '#/quarl/themes';
import { testId } from '#/shared/theme/testIds';

/** Lies on light paper, as the field above it does: its colours would be lost on the night. */
function Slip({ children }: { children: ReactNode }) {
  return (
    <View
      flexDirection="row"
      justifyContent="center"
      alignItems="center"
      gap={1}
      padding={[1, 2]}
      backgroundColor="white.900"
      style={{ borderRadius: CORNER }}
    >
      {children}
    </View>
  );
}

type SuggestionsProps = {
  suggestions: readonly string[];
  /** What the field holds already isn't offered again. */
  chosen?: string;
  /**
   * Gets the suggestion just as it came in the list, so removing an "@" is up to the owner.
   */
  onChoose: (suggestion: string) => void;
};

export function SlugSuggestions({ suggestions, chosen, onChoose }: SuggestionsProps) {
  const { t } = useTranslation();
  const offered = suggestions.filter(
    (suggestion) => removePaymentHandleSlugPrefix(suggestion) !== chosen,
  );
  // If the sole suggestion is already in the field, the slip would say "available" about nothing.
  if (offered.length === 0) return null;
  // The test ids count in the full list, not in the filtered one, so they don't shift: with the
  // first of three chosen, the others remain suggestion-1 and suggestion-2. The names also serve
  // as keys and so have to differ from each other.
  return (
    <Slip>
      <Text align="center" testID={testId('ph-suggestions')}>
        {offered.map((suggestion, index) => (
          <Fragment key={suggestion}>
            {index > 0 && ', '}
            <Link
              onClick={() => onChoose(suggestion)}
              testID={testId(`suggestion-${suggestions.indexOf(suggestion)}`)}
            >
              {suggestion}
            </Link>
          </Fragment>
        ))}{' '}
        {t(offered.length > 1 ? 'paymentHandle.areAvailable' : 'paymentHandle.isAvailable')}
      </Text>
    </Slip>
  );
}

/**
 * The alert role lets screen readers announce the verdict without a change of focus. The shrinking
 * view makes a long name wrap beside the icon.
 */
export function SlugAvailability({ slug, isAvailable }: { slug: string; isAvailable: boolean }) {
  const { t } = useTranslation();
  return (
    <Slip>
      {isAvailable ? <CheckCircle fill="positive.900" /> : <Failure fill="negative.900" />}
      <View style={{ flexShrink: 1 }}>
        <Text accessibilityRole="alert">
          <Text weight="bold" testID={testId('ph-availability-text')}>
            {addPaymentHandleSlugPrefix(slug)}
          </Text>{' '}
          {t(isAvailable ? 'paymentHandle.isAvailable' : 'paymentHandle.isNotAvailable')}
        </Text>
      </View>
    </Slip>
  );
}

/**
 * The type rules out "missing", for which there is no text here. "short" names the minimum length,
 * and any other fault gets the general message.
 */
export function SlugFaultNotice({ fault }: { fault: Exclude<SlugFault, 'missing'> }) {
  const { t } = useTranslation();
  return (
    <Slip>
      <Text weight="bold" color="negative.900" align="center" accessibilityRole="alert">
        {fault === 'short'
          ? constructTranslatedSentence(t('paymentHandle.handleInvalidMinCharacter'), [
              PAYMENT_HANDLE_MIN_LENGTH,
            ])
          : t('paymentHandle.handleInvalid')}
      </Text>
    </Slip>
  );
}
