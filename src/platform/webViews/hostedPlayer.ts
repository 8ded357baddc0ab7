import { buildConfig } from '../buildConfig';

export type PlayerEvents = {
  onReady: () => void;
  /** Receives the new state's name, such as "playing". */
  onChangeState: (state: string) => void;
};

/** The player speaks only to whoever has greeted it. */
export const GREETING = JSON.stringify({ event: 'listening' });

const STATES: Partial<Record<number, string>> = {
  [-1]: 'unstarted',
  0: 'ended',
  1: 'playing',
  2: 'paused',
  3: 'buffering',
  5: 'video cued',
};

export function getPlayerUrl(videoId: string) {
  return `${buildConfig.VIDEO_PLAYER_URL}/${videoId}?enablejsapi=1&playsinline=1&rel=0`;
}

type PlayerMessage = { event?: string; info?: unknown };

function readMessage(text: unknown): PlayerMessage | null {
  try {
    return JSON.parse(String(text));
  } catch {
    return null;
  }
}

export function hearPlayer(text: unknown, { onReady, onChangeState }: PlayerEvents) {
  const message = readMessage(text);
  if (message?.event === 'onReady') onReady();
  const state = message?.event === 'onStateChange' && STATES[Number(message.info)];
  if (state) onChangeState(state);
}
