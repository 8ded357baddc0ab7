import { useEffect, useEffectEvent } from 'react';
import { useFormContext } from './useFormContext';

/**
 * For a part of a form that asks the server for something by itself, such as to keep a file. The
 * rest of the form stays open, but isn't to be sent before that has ended.
 */
export function useWorkInForm(isUnderWay: boolean) {
  const { beginWorkInside } = useFormContext();
  const begin = useEffectEvent(beginWorkInside);
  useEffect(() => (isUnderWay ? begin() : undefined), [isUnderWay]);
}
