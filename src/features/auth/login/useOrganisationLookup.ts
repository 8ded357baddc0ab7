import { useRef, useState } from 'react';
import { type Country, India } from '#/core/country/countries';
import { storeOrganisation, storeSecondBrand } from '#/features/auth/session/storedSession';
import { useTranslation } from '#/i18n/i18n';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';

/** Finds the organisation that serves the chosen country: the user signs in to that one. */
export function useOrganisationLookup() {
  const { t } = useTranslation();
  const { show, close } = useSnackbar();
  const chosenCountry = useRef<Country>(undefined);
  const [isOrganisationKnown, setIsOrganisationKnown] = useState(true);

  async function lookUpOrganisation(country: Country) {
    chosenCountry.current = country;
    setIsOrganisationKnown(false);
    const isStillChosen = () => chosenCountry.current === country;
    const storeAnswer = country === India ? storeOrganisation : storeSecondBrand;
    try {
      await storeAnswer(isStillChosen);
      if (!isStillChosen()) return;
      setIsOrganisationKnown(true);
      close();
    } catch {
      if (isStillChosen()) offerRetry(country);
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

  return { lookUpOrganisation, isOrganisationKnown };
}
