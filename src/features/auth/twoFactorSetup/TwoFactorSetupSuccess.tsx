/*
 * Shows the success page for a second, then looks up which step-up route comes next and goes
 * there.
 */
import { useEffect, useEffectEvent } from 'react';
import { findStepUpRoute } from '#/features/auth/stepUp/findStepUpRoute';
import { useTranslation } from '#/i18n/i18n';
import { useNextStep } from '#/routes/useNextStep';
import { UpdateSuccessBase } from './UpdateSuccessBase';

const DURATION_MS = 1000;

/** Ends the set-up, and goes on with the check for which it was needed. */
export function TwoFactorSetupSuccess() {
  const { t } = useTranslation();
  const goOn = useNextStep();

  // As an effect event it calls the goOn of the latest render, though the effect below runs only
  // on mounting.
  const openStepUp = useEffectEvent(async () => goOn(await findStepUpRoute()));
  useEffect(() => {
    const timer = setTimeout(() => openStepUp(), DURATION_MS);
    // Leaving the page within that second cancels the navigation.
    return () => clearTimeout(timer);
  }, []);

  return <UpdateSuccessBase title={t('twoFactorAuth.twoFactorAuthEnabled')} />;
}
