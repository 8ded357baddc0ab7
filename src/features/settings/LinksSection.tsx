/*
 * Lists the rows for help, the legal pages and signing out, after any rows that the parent passes
 * in. Each press is tracked first and then opens something: the support page, a web view or the
 * logout dialog. The country decides which set of legal pages the rows lead to. The one piece of
 * state kept here is whether the logout dialog is open.
 */
import { type ReactNode, useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useCountry } from '#/core/country/CountryProvider';
import { India } from '#/core/country/countries';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { LogoutModal } from '#/features/auth/session/LogoutModal';
import { useTranslation } from '#/i18n/i18n';
import { ActionList } from '#/quarl/ActionList';
import { Briefcase } from '#/quarl/icons/Briefcase';
import { Clipboard } from '#/quarl/icons/Clipboard';
import { Feather } from '#/quarl/icons/Feather';
import { HelpCircle } from '#/quarl/icons/HelpCircle';
import { Power } from '#/quarl/icons/Power';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useSupportPage } from '#/shared/components/useSupportPage';
import { testId } from '#/shared/theme/testIds';
import { kestranePages, ondrelPages } from './legalPages';
import { SettingsRow } from './SettingsRow';
import { trackSettingsAction } from './settingsEvents';

type LinksSectionProps = {
  /**
   * Shows or hides the support row; the parent decides for whom there is help.
   */
  hasSupport: boolean;
  /** Runs before the page opens. */
  onSupport?: () => void;
  /** Rows that come before these. */
  children?: ReactNode;
};

/** Help, the company's own pages, and the way out. */
export function LinksSection({ hasSupport, onSupport, children }: LinksSectionProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { activeCountry } = useCountry();
  // India gets one set of pages and every other country the other, so a newly added country falls
  // to ondrelPages unless this choice is extended.
  const pages = activeCountry === India.code ? kestranePages : ondrelPages;
  // The hook is called even when hasSupport is false, since hooks have to run in the same order on
  // each render. It gives back the function that opens the page.
  const openSupport = useSupportPage(
    AppScreenNames.SETTINGS,
    RemoteConfigKeys.SUPPORT_SCREEN_HEADER,
  );
  const [isLeaving, setIsLeaving] = useState(false);

  // The parent's onSupport runs between the event and the opening, so it can finish its own work
  // while the settings are still in front. It isn't awaited.
  const handleSupport = () => {
    trackSettingsAction('Support');
    onSupport?.();
    openSupport();
  };

  // The title serves as the name of the event and as the heading of the web view. Callers pass
  // fixed English text rather than the translated label, which keeps the event names the same in
  // every language.
  const openPage = (title: string, url: string) => {
    trackSettingsAction(title);
    navigate(RouteNames.WEBVIEW, { url, title, from: AppScreenNames.SETTINGS });
  };

  // Just opens the dialog. Signing out is left to LogoutModal, and dismissing it sets the state
  // back so that the row can open it again.
  const handleSignOut = () => {
    trackSettingsAction('Sign Out');
    setIsLeaving(true);
  };

  // The children stand inside the same ActionList, so the parent's rows and these form one list.
  // The dialog is a sibling of the list and stays mounted while hidden.
  return (
    <>
      <ActionList>
        {children}
        {hasSupport && (
          <SettingsRow icon={HelpCircle} title={t('settings.support')} onClick={handleSupport} />
        )}
        <SettingsRow
          icon={Clipboard}
          title={t('settings.termsAndConditionsLabel')}
          onClick={() => openPage('Terms & Conditions', pages.terms)}
          testID={testId('open-terms-button')}
        />
        <SettingsRow
          icon={Briefcase}
          title={t('settings.privacyPolicyLabel')}
          onClick={() => openPage('Privacy Policy', pages.privacy)}
          testID={testId('open-privacy-button')}
        />
        <SettingsRow
          icon={Feather}
          title={t('settings.aboutUsLabel')}
          onClick={() => openPage('About Us', pages.about)}
          testID={testId('open-about-us-button')}
        />
        <SettingsRow icon={Power} title={t('settings.signOutLabel')} onClick={handleSignOut} />
      </ActionList>
      <LogoutModal visible={isLeaving} onLogoutDismiss={() => setIsLeaving(false)} />
    </>
  );
}
