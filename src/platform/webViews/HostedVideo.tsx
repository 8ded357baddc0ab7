import { useEffect, useEffectEvent, useRef } from 'react';
import { GREETING, getPlayerUrl, hearPlayer, type PlayerEvents } from './hostedPlayer';

export type HostedVideoProps = PlayerEvents & {
  videoId: string;
  /** In px. */
  height: number;
};

/** All that a player needs, and not the right to take the app's own place in the window. */
const PLAYER_RIGHTS = 'allow-scripts allow-same-origin allow-popups allow-presentation';

/** A video in its host's own player, which waits to be started. */
export function HostedVideo({ videoId, height, ...events }: HostedVideoProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  const handleMessage = useEffectEvent(({ source, data }: MessageEvent) => {
    if (frame.current && source === frame.current.contentWindow) hearPlayer(data, events);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => handleMessage(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return (
    <iframe
      ref={frame}
      src={getPlayerUrl(videoId)}
      title="Video"
      sandbox={PLAYER_RIGHTS}
      allow="fullscreen; picture-in-picture"
      onLoad={() => frame.current?.contentWindow?.postMessage(GREETING, '*')}
      style={{ display: 'block', width: '100%', height, border: 'none' }}
    />
  );
}
