import { Suspense } from 'react';
import { useEventDelight } from '#/features/home/widgets/useEventDelight';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { EventLogo } from './EventLogo';
import { Logo } from './Logo';

/** The shop's own logo or first letter, except in the days of an event. */
export function ShopLogo({ activationData }: { activationData?: ActivationData }) {
  const { t } = useTranslation();
  const { eventDelightData, isEventLogoVisible } = useEventDelight();
  const animationUrl = eventDelightData.header?.asset?.url;
  const [initial = t('home.FallbackLogoPlaceholderText')] = activationData?.name?.billing ?? '';

  const logo = (
    <Logo
      image={activationData?.logo}
      placeholderText={activationData ? initial.toUpperCase() : ''}
    />
  );
  if (!isEventLogoVisible || !animationUrl) return logo;
  return (
    <Suspense fallback={logo}>
      <EventLogo url={animationUrl}>{logo}</EventLogo>
    </Suspense>
  );
}
