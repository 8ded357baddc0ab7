/*
 * Stands in for a video player inside a frame: it shows the video's id and a button, and exchanges
 * JSON messages with the page around it. It reports that it is ready once that page says it is
 * listening, and after that each click reports a change of state.
 */
import { sandboxSettings } from '../../scripts/sandboxSettings.mjs';
import { type Exchange, sendHtml } from './http';
import { escapeHtml, FONT_LINK } from './page';

export const VIDEOS_PATH = `${sandboxSettings.EXPO_PUBLIC_VIDEO_PLAYER_URL}/`;

const STYLE = `
  body { margin: 0; height: 100vh; display: grid; place-items: center; background: #111b33; color: #fff; font: 14px/1.5 "Tolvane Text", system-ui, sans-serif; text-align: center; }
  button { padding: 10px 24px; border: 0; border-radius: 24px; background: #fff; color: #111b33; font: inherit; font-weight: 700; cursor: pointer; }
`;

/**
 * The button's label is the only record of the state: a click on Play turns it to Pause and sends
 * 1, the next turns it back and sends 2.
 */
const SCRIPT = `
  const button = document.querySelector('button');
  const tell = (event, info) => parent.postMessage(JSON.stringify({ event, info }), '*');
  addEventListener('message', ({ data }) => {
    if (JSON.parse(data).event === 'listening') tell('onReady', null);
  });
  button.addEventListener('click', () => {
    const isPlaying = button.textContent === 'Play';
    button.textContent = isPlaying ? 'Pause' : 'Play';
    tell('onStateChange', isPlaying ? 1 : 2);
  });
`;

/** Plays the part of the service that hosts the videos, in its player's own words. */
export function serveVideo({ response, url }: Exchange) {
  // The id is the last part of the path, decoded first and escaped when it goes into the page.
  const videoId = decodeURIComponent(url.pathname.split('/').at(-1) ?? '');
  sendHtml(
    response,
    `<!doctype html>
<html lang="en">
<head><meta charset="utf-8"><title>Video</title>${FONT_LINK}<style>${STYLE}</style></head>
<body><main><p>Here would be a video of the company:<br>${escapeHtml(videoId)}</p><button>Play</button></main><script>${SCRIPT}</script></body>
</html>`,
  );
}
