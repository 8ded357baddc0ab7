import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '#/quarl/Box';
import { IconButton } from '#/quarl/IconButton';
import { ChevronLeftIcon } from '#/quarl/icons/ChevronLeft';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { StatusBanner } from './StatusBanner';

interface BannerHeaderProps {
  /** Below the status bar, in px; larger texts make it grow. */
  height: number;
  onBackClick: () => void;
  /** Titles, in high contrast. */
  children: ReactNode;
}

/** The dark header of pages whose record has no amount and status to show there. */
export function BannerHeader({ height, onBackClick, children }: BannerHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ minHeight: height + top, paddingTop: top, justifyContent: 'center' }}>
      <StatusBar barStyle="light-content" />
      <StatusBanner tone="positive" />
      <Box
        flexDirection="row"
        alignItems="center"
        padding={['spacing.0', 'spacing.3']}
        gap="spacing.2"
      >
        <IconButton
          contrast="high"
          icon={ChevronLeftIcon}
          size="large"
          accessibilityLabel="Go back"
          onClick={onBackClick}
        />
        {children}
      </Box>
    </View>
  );
}
