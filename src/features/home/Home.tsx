/*
 * Draws the home screen in two stages. The outer component shows a spinner until both a role and a
 * merchant id are known. The inner one then reads the activation data once and gives that same
 * object to the limit and link hooks, the header, the cards and the pop-ups. The role decides the
 * body: a seller gets the header above the content passed in as a prop, while others get scrolling
 * cards with the header inside them.
 */
import { useIsFocused } from '@react-navigation/native';
import { lazy, type ReactNode, Suspense } from 'react';
import { useWindowDimensions } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useUserRole } from '#/core/gates/useUserRole';
import { useStorageString } from '#/core/store/storageHooks';
import { useActivation } from '#/features/activation/record/useActivation';
import { RatingPrompt } from '#/features/rating/RatingPrompt';
import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { whenIdle } from '#/platform/whenIdle';
import { View } from '#/quarl/old/View';
import { HelpWidget } from '#/shared/components/buttons/HelpWidget';
import { useHelpScroll } from '#/shared/components/buttons/useHelpScroll';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { SectionBoundary } from '#/shared/components/placeholders/SectionBoundary';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { useIsDrawn } from '#/shared/components/useIsDrawn';
import { HomeCards } from './HomeCards';
import { Header } from './header/Header';
import { useActivationLink } from './useActivationLink';
import { useHomeOpening } from './useHomeOpening';
import { useLimitUse } from './useLimitUse';
import { usePanCheckReload } from './usePanCheckReload';

/** Loaded after Home's figures. If it can't be loaded, Home has no pop-ups. */
const HomeScreenModals = lazy(async () => {
  // The promise's resolve is the idle callback itself, so the import isn't even requested before
  // that callback comes.
  await new Promise<void>(whenIdle);
  // lazy would throw a rejected import during rendering, and Suspense doesn't catch errors. lazy
  // also keeps its first result, so after one failure the empty component stays for as long as
  // this module lives.
  return import('./popUps/HomeScreenModals').catch(() => ({ default: () => null }));
});

const WAITING = (
  <View flex={1} justifyContent="center" backgroundColor="background.100">
    <Spinner />
  </View>
);

interface HomeProps {
  /** What stands below the header for people who only sell. It may still have to load. */
  sellerHome: ReactNode;
}

export function Home({ sellerHome }: HomeProps) {
  const { role } = useUserRole();
  const [merchantId] = useStorageString('MERCHANT_ID');
  // Stands above the early return because hooks must run in the same order on every render.
  useHomeOpening();

  // An empty string counts as missing too. The inner component and its hooks therefore run only
  // with a role and a merchant id.
  if (!role || !merchantId) return WAITING;
  // The key resets Home when the user switches merchants.
  return <MerchantHome key={merchantId} userRole={role} sellerHome={sellerHome} />;
}

type MerchantHomeProps = HomeProps & { userRole: UserRolePaymentsEnum };

function MerchantHome({ userRole, sellerHome }: MerchantHomeProps) {
  // Only the seller's layout uses this: the header's row is at least an eighth of the window, so a
  // height of 800 gives "100px".
  const { height } = useWindowDimensions();
  const isFocused = useIsFocused();
  const isDrawn = useIsDrawn();
  const { onScroll, buttonExpanded } = useHelpScroll();
  const { activationData, queryLoading, reload } = useActivation();
  const { merchantEscalationData, isLoading } = useLimitUse(activationData);
  usePanCheckReload(activationData, reload);
  useActivationLink(activationData);
  const merchant = { activationData, merchantEscalationData };
  const isSeller = userRole === 'SELLER_APP';

  // Made here because both branches below need it, each in a different place.
  const header = (
    <SectionBoundary name="home header">
      <Header {...merchant} userRole={userRole} />
    </SectionBoundary>
  );

  return (
    <SafeAreaView color="dark.900">
      {isFocused && <StatusBar barStyle="light-content" />}
      {/* Its label would lie over the seller's button for a new link. */}
      {isDrawn && <HelpWidget expand={buttonExpanded && !isSeller} screen={AppScreenNames.HOME} />}
      {isSeller ? (
        <>
          <View minHeight={`${height / 8}px`} justifyContent="center">
            {header}
          </View>
          <Suspense fallback={WAITING}>{sellerHome}</Suspense>
        </>
      ) : (
        <HomeCards
          header={header}
          onScroll={onScroll}
          {...merchant}
          activationDataLoading={queryLoading}
          merchantEscalationDataLoading={isLoading}
        />
      )}
      <Suspense>
        <HomeScreenModals activationData={activationData} />
      </Suspense>
      {isDrawn && <RatingPrompt />}
    </SafeAreaView>
  );
}
