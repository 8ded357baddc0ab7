import type { ReactNode } from 'react';
import { TopLayer } from './TopLayer';

export interface NoticeLayerProps {
  notice: ReactNode;
  children: ReactNode;
}

/** Draws the notice above its children and all windows that open in them. */
export function NoticeLayer({ notice, children }: NoticeLayerProps) {
  return (
    <>
      {children}
      <TopLayer>{notice}</TopLayer>
    </>
  );
}
