/*
 * Shows the activation form as a row of tabs and keeps which one is open. The record decides which
 * tabs are offered and which carry a tick; the open tab follows from the merchant's choice or a
 * link, checked against that offer. Tabs get at this state through a context, which lets them move
 * the merchant on or open the first incomplete tab. The two tabs that can complete the first stage
 * share one submission handler, whose outcome appears in a modal above them all.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { describeProgress, trackOnForm } from '#/features/activation/formEvents';
import { L1SubmissionModal } from '#/features/activation/outcomes/L1SubmissionModal';
import { useL1Outcome } from '#/features/activation/outcomes/useL1Outcome';
import {
  type ActivationTab,
  getOfferedTabs,
  isTabFilled,
} from '#/features/activation/record/activationTabs';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { Success } from '#/quarl/icons/Success';
import { useAppRoute } from '#/routes/useAppNavigation';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { Divider } from '#/shared/components/surface/Divider';
import { Tabs } from '#/shared/components/tabs/Tabs';
import { BankAndCompanyDetails } from './BankAndCompanyDetails';
import { BusinessDetails } from './BusinessDetails';
import { BusinessOverview } from './BusinessOverview';
import { ContactDetails } from './ContactDetails';
import { DocumentUpload } from './DocumentUpload';
import { ActivationTabsContext } from './useActivationTabs';

/**
 * Names for analytics only. The keys are typed as plain strings because the tab component hands
 * back a string when it changes.
 */
const EVENT_NAMES: { [tab: string]: string } = {
  businessOverview: 'Business Overview',
  businessDetails: 'Business Details',
  contactDetails: 'Contact Details',
  bankAndCompanyDetails: 'Bank And Company Details',
  documentUpload: 'Document Upload',
};

type FormTabsProps = {
  record: ActivationData;
  isRefreshing: boolean;
  isReloading: boolean;
  isSignupViaMobile: boolean;
  isEmailVerified: boolean;
};

/** The activation form's tabs; one with a tick holds all that it asks for. */
export function FormTabs(props: FormTabsProps) {
  const { record, isRefreshing, isReloading, isSignupViaMobile, isEmailVerified } = props;
  const { t } = useTranslation();
  // Undefined when the form was opened without naming a tab; the first tab is then shown.
  const linkedTab = useAppRoute<'ActivationTabs'>().params?.tab;

  const { outcome, closeOutcome, handleL1Submission, isFetchingPaymentHandle } = useL1Outcome();

  const { close } = useSnackbar();
  // The link sets only the starting tab. Later changes of the route's parameter do not move a
  // merchant who is already in the form.
  const [chosenTab, setChosenTab] = useState(linkedTab);
  // Holds a new object for each request, so asking twice for the same tab still counts as a change
  // for those who read the context.
  const [incomplete, setIncomplete] = useState<{ tab: ActivationTab }>();
  // Recomputed from the record, so a chosen tab that is no longer offered falls back to the
  // overview without the choice being cleared.
  const tabs = getOfferedTabs(record, isSignupViaMobile);
  // A link can name a tab that doesn't exist or isn't offered yet.
  const activeTab = tabs.find((tab) => tab === chosenTab) ?? 'businessOverview';

  // Moves without tracking a click; it is what the context offers to the tabs themselves.
  const setTab = (tab: string) => {
    // Messages are about one tab.
    if (tab !== activeTab) close();
    setChosenTab(tab);
  };

  const openIncomplete = (missing: readonly ActivationTab[]) => {
    // Goes by the order on screen, not by that of the argument. If documents and business details
    // are missing and business details stand first in the row, those open.
    const tab = tabs.find((offered) => missing.includes(offered));
    // With nothing missing among the offered tabs, the merchant stays where they are.
    if (!tab) return;
    setTab(tab);
    setIncomplete({ tab });
  };

  const trackLoaded = () => {
    // Only this exact milestone counts as the second stage; a record without one, or with a later
    // one, is reported as the first form.
    const isL1Done = record?.activation?.milestone === 'L1_COMPLETED';
    trackOnForm(isL1Done ? 'L2 Form' : 'L1 Form', 'Loaded', describeProgress(record));
  };
  // Lets the effect read the newest record while depending on isLoaded alone.
  const trackFirstLoaded = useEffectEvent(trackLoaded);
  // The event reports the merchant's progress, so it waits until an outdated record is replaced.
  const [isLoaded, setIsLoaded] = useState(!isRefreshing);
  // Set during rendering, and only once: the flag never goes back, so a later refresh does not
  // report the form as loaded again. Without the second condition this would render without end.
  if (!isRefreshing && !isLoaded) setIsLoaded(true);
  useEffect(() => {
    if (isLoaded) trackFirstLoaded();
  }, [isLoaded]);

  // For changes the merchant makes by hand. Sends the raw key in one event and the readable name
  // in the other, then moves.
  const changeTab = (tab: string) => {
    trackOnForm('Tab', 'Clicked', { tab });
    trackOnForm('Activation Tab', 'Clicked', { tab: EVENT_NAMES[tab] });
    setTab(tab);
  };

  // An element is made for each possible tab, but one that is not offered is never mounted, so its
  // effects and events don't run.
  const contents: Record<ActivationTab, ReactNode> = {
    businessOverview: <BusinessOverview record={record} isSignupViaMobile={isSignupViaMobile} />,
    businessDetails: (
      <BusinessDetails
        record={record}
        isSignupViaMobile={isSignupViaMobile}
        isFetchingPaymentHandle={isFetchingPaymentHandle}
        handleL1Submission={handleL1Submission}
      />
    ),
    contactDetails: (
      <ContactDetails
        record={record}
        isEmailVerified={isEmailVerified}
        isFetchingPaymentHandle={isFetchingPaymentHandle}
        handleL1Submission={handleL1Submission}
      />
    ),
    bankAndCompanyDetails: <BankAndCompanyDetails record={record} />,
    documentUpload: (
      <DocumentUpload
        record={record}
        isReloading={isReloading}
        isSignupViaMobile={isSignupViaMobile}
        isEmailVerified={isEmailVerified}
      />
    ),
  };

  return (
    <ActivationTabsContext value={{ activeTab, setTab, openIncomplete, incomplete }}>
      <Tabs scrollEnabled value={activeTab} onChange={changeTab}>
        {tabs.map((tab) => (
          <Tabs.Tab
            key={tab}
            value={tab}
            title={t(`activation.${tab}`)}
            icon={isTabFilled(record, tab) ? Success : undefined}
          >
            <Divider />
            {contents[tab]}
          </Tabs.Tab>
        ))}
      </Tabs>
      <L1SubmissionModal
        outcome={outcome}
        onClose={closeOutcome}
        showBankAndCompanyDetailTab={() => {
          // Goes through changeTab, so that this move is tracked like a tap on the tab.
          changeTab('bankAndCompanyDetails');
          // The effect above reports the first load only, so the start of the next stage has to be
          // reported here.
          trackLoaded();
        }}
      />
    </ActivationTabsContext>
  );
}
