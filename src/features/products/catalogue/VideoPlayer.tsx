/*
 * Shows a hosted video in a rounded frame of fixed height. The player is mounted from the start
 * with height 0 while the shimmer fills the frame; its `onReady` then swaps the two, so the page
 * around them doesn't jump.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { HostedVideo } from '#/platform/webViews/HostedVideo';
import { CORNER } from '#/quarl/themes';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';

type VideoPlayerProps = {
  /** Empty for no video. */
  videoId: string;
  /** In px. */
  height: number;
  onChangeState: (state: string) => void;
  testID: string;
};

/** A shimmer keeps the place until the player can play. */
export function VideoPlayer({ videoId, height, onChangeState, testID }: VideoPlayerProps) {
  const [isReady, setIsReady] = useState(false);

  // Stands after `useState`, since hooks must run in the same order on every render.
  if (!videoId) return null;
  return (
    <View style={{ height, borderRadius: CORNER, overflow: 'hidden' }} testID={testID}>
      {!isReady && <Shimmer height={height} style={{ width: '100%' }} />}
      <HostedVideo
        videoId={videoId}
        height={isReady ? height : 0}
        onReady={() => setIsReady(true)}
        onChangeState={onChangeState}
      />
    </View>
  );
}
