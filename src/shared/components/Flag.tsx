import india from 'country-flag-icons/string/3x2/IN';
import malaysia from 'country-flag-icons/string/3x2/MY';
import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';

export interface FlagProps {
  /** The country's two letters. */
  id: string;
  width: number;
  height: number;
}

// The sign-in screen shows these two; the rest of the world would weigh more than that screen.
const HOME_FLAGS: Record<string, string> = { IN: india, MY: malaysia };
const WorldFlag = lazy(() => import('./flag/WorldFlag'));

export function Flag({ id, width, height }: FlagProps) {
  const homeFlag = HOME_FLAGS[id];
  if (homeFlag) return <SvgXml xml={homeFlag} width={width} height={height} />;
  return (
    <Suspense fallback={<View style={{ width, height }} />}>
      <WorldFlag id={id} width={width} height={height} />
    </Suspense>
  );
}
