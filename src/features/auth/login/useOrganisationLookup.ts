/*
 * Runs the storing call that fits the chosen country under a time limit, and turns its end into a
 * state that a login screen can read. The ref holds the latest choice: a lookup for an earlier
 * country that ends late changes neither the state nor the snackbar. A failure leaves a snackbar
 * whose retry starts the same lookup again.
 */
import { useRef, useState } from 'react';
import { type Country, India } from '#/core/country/countries';
import { withTimeLimit } from '#/core/timeLimit';
import { storeOrganisation, storeSecondBrand } from '#/features/auth/session/storedSession';
import { useTranslation } from '#/i18n/i18n';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';

/** After this time the user is offered to try again. */
const LONGEST_LOOKUP_MS = 8000;

/** Finds the organisation that serves the chosen country: the user signs in to that one. */
export function useOrganisationLookup() {
  const { t } = useTranslation();
  const { show, close } = useSnackbar();
  const chosenCountry = useRef<Country>(undefined);
  const [state, setState] = useState<'known' | 'asking' | 'unknown'>('known');

  async function lookUpOrganisation(country: Country) {
    chosenCountry.current = country;
    setState('asking');
    // Handed to the storing call as well, so that it can ask whether its answer is still wanted.
    const isStillChosen = () => chosenCountry.current === country;
    const storeAnswer = country === India ? storeOrganisation : storeSecondBrand;
    try {
      await withTimeLimit(storeAnswer(isStillChosen), LONGEST_LOOKUP_MS);
      // Without this check, a slow answer for India could mark the organisation as known while
      // another country is still being asked for.
      if (!isStillChosen()) return;
      setState('known');
      close();
    } catch {
      if (!isStillChosen()) return;
      setState('unknown');
      offerRetry(country);
    }
  }

  function offerRetry(country: Country) {
    const retry = () => {
      close();
      lookUpOrganisation(country);
    };
    show({
      title: t('snackbars.generalNegativeText'),
      variant: 'negative',
      action: { label: t('snackbars.retry'), onClick: retry },
      autoHide: false,
      outlivesScreen: true,
    });
  }

  return {
    lookUpOrganisation,
    isOrganisationKnown: state === 'known',
    isLookingUp: state === 'asking',
  };
}
