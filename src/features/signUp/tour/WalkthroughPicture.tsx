import { useEffect, useState } from 'react';
import { isMotionReduced } from '#/platform/motion/reducedMotion';
import { VectorAnimation } from '#/platform/motion/VectorAnimation';
import type { WalkthroughPageKey } from './walkthroughPages';

const loadAnimations = () => import('./walkthroughAnimations');

type Animations = Awaited<ReturnType<typeof loadAnimations>>['walkthroughAnimations'];

/** Plays once from its start. The tour goes on without it while it can't be loaded. */
export function WalkthroughPicture({ page }: { page: WalkthroughPageKey }) {
  const [animations, setAnimations] = useState<Animations>();

  useEffect(() => {
    loadAnimations().then(
      ({ walkthroughAnimations }) => setAnimations(walkthroughAnimations),
      () => {},
    );
  }, []);

  if (!animations) return null;
  const animation = animations[page];
  // The player needs at least two frames to show the last picture.
  const lastPicture = { ...animation, ip: animation.op - 2 };
  return <VectorAnimation animation={isMotionReduced() ? lastPicture : animation} />;
}
