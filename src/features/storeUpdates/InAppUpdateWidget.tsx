/*
 * Draws the card from the phase that useInAppUpdate reports and keeps no state of its own. The
 * phase picks the subtitle and decides between a progress bar and two buttons. The buttons call
 * back into the hook, and the phase it moves to next redraws the card.
 */
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { HomeCard } from '#/shared/homeWidgets/HomeCard';
import { useInAppUpdate } from './useInAppUpdate';

/**
 * Has no entry for 'none', because the card returns before the lookup in that phase.
 */
const SUBTITLES = {
  offered: 'inAppUpdate.updateSubTitle',
  opening: 'inAppUpdate.updateSubTitle',
  downloading: 'inAppUpdate.updateDownloading',
  downloaded: 'inAppUpdate.updateDownloaded',
} as const;

/**
 * Has no entry for 'downloading', when the progress bar takes the place of the buttons. A new
 * phase needs an entry here if it is to show buttons.
 */
const MAIN_LABELS = {
  offered: 'inAppUpdate.download',
  opening: 'inAppUpdate.loading',
  downloaded: 'inAppUpdate.install',
} as const;

/** The home screen's card for a newer build; nothing while there is none. */
export function InAppUpdateWidget() {
  const { t } = useTranslation();
  const { phase, downloadProgress, download, install, remindLater } = useInAppUpdate();

  // Must stay below the hooks, which React needs in the same order on every render, and above the
  // lookups, whose tables don't know 'none'.
  if (phase === 'none') return null;

  return (
    <HomeCard title={t('inAppUpdate.updateAvailableTitle')}>
      <View gap={1} padding={[1, 0, 0]}>
        <Text size="medium" color="shade.970">
          {t(SUBTITLES[phase])}
        </Text>
        {phase === 'downloading' ? (
          <View
            role="progressbar"
            aria-valuenow={downloadProgress}
            aria-label={t('inAppUpdate.updateDownloading')}
            backgroundColor="background.500"
            height={0.5}
          >
            <View backgroundColor="positive.900" height={0.5} width={`${downloadProgress}%`} />
          </View>
        ) : (
          <View flexDirection="row" justifyContent="flex-end" gap={1}>
            <Button
              variant="tertiary"
              size="small"
              disabled={phase === 'opening'}
              onClick={remindLater}
            >
              {t('inAppUpdate.remindUpdateLater')}
            </Button>
            <Button
              size="small"
              disabled={phase === 'opening'}
              onClick={phase === 'downloaded' ? install : download}
            >
              {t(MAIN_LABELS[phase])}
            </Button>
          </View>
        )}
      </View>
    </HomeCard>
  );
}
