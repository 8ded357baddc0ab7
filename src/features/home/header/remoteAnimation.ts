import type { VectorAnimationProps } from '#/platform/motion/VectorAnimation';

type Animation = VectorAnimationProps['animation'];

/** An animation's file may carry scripts, each as a text under "x", and the player would run them. */
function dropScripts(name: string, value: unknown) {
  return name === 'x' && typeof value === 'string' ? undefined : value;
}

export function parseAnimation(text: string): Animation | undefined {
  const animation: Partial<Animation> | null = JSON.parse(text, dropScripts);
  return Array.isArray(animation?.layers) ? (animation as Animation) : undefined;
}

async function fetchAnimation(url: string) {
  if (!url.startsWith('https://')) return undefined;
  try {
    const response = await fetch(url);
    return response.ok ? parseAnimation(await response.text()) : undefined;
  } catch {
    return undefined;
  }
}

const animations = new Map<string, Promise<Animation | undefined>>();

/** Fetched once for as long as the app runs. What can't be played is missing. */
export function loadAnimation(url: string) {
  const animation = animations.get(url) ?? fetchAnimation(url);
  animations.set(url, animation);
  return animation;
}
