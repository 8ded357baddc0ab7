/*
 * Lets an element seem to leave the screen after React has removed it: when the component
 * unmounts, a copy is laid over the same spot, animated, and then deleted.
 */
import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';
import { isMotionReduced } from './reducedMotion';

const WAYS = {
  fade: { opacity: 0 },
  sink: { translate: '0 100%' },
};

/**
 * Cloning loses scroll positions. Both lists follow document order, so the same index means the
 * same element.
 */
function keepScrolled(original: Element, copy: Element) {
  const copies = copy.querySelectorAll('*');
  for (const [index, { scrollTop }] of original.querySelectorAll('*').entries()) {
    if (scrollTop) (copies[index] as Element).scrollTop = scrollTop;
  }
}

function leaveBehind(element: HTMLElement, way: keyof typeof WAYS, duration: number) {
  const picture = element.cloneNode(true) as HTMLElement;
  const { left, top, width, height } = element.getBoundingClientRect();
  const page = document.documentElement.getBoundingClientRect();
  Object.assign(picture.style, {
    position: 'fixed',
    inset: 'auto',
    left: `${left - page.left}px`,
    top: `${top - page.top}px`,
    width: `${width}px`,
    height: `${height}px`,
    transform: 'none',
    zIndex: '9999',
  });
  // The copy is only a picture, so it must take no clicks or focus.
  picture.inert = true;
  document.body.append(picture);
  // Has to follow the append, since an element outside the page can't be scrolled.
  keepScrolled(element, picture);
  const departure = picture.animate(WAYS[way], { duration, easing: 'cubic-bezier(0.4, 0, 1, 1)' });
  departure.onfinish = () => picture.remove();
}

/**
 * Animates an element out of the screen. React removes it at once, so a copy of it moves instead.
 */
export function useDeparture(
  place: RefObject<View | null>,
  way: keyof typeof WAYS,
  duration: number,
) {
  // A layout effect's cleanup runs while the element is still in the page and can be measured; a
  // passive effect's would come too late.
  useLayoutEffect(() => {
    const element = place.current as unknown as HTMLElement | null;
    return () => {
      if (element && !isMotionReduced()) leaveBehind(element, way, duration);
    };
  }, [place, way, duration]);
}
