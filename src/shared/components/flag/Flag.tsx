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

function MissingFlag({ width, height }: Omit<FlagProps, 'id'>) {
  return <View style={{ width, height }} />;
}

// The sign-in screen shows these two; the rest of the world would weigh more than that screen.
const HOME_FLAGS: Record<string, string> = { IN: india, MY: malaysia };
const WorldFlag = lazy(() => import('./WorldFlag').catch(() => ({ default: MissingFlag })));

export function Flag({ id, ...size }: FlagProps) {
  const homeFlag = HOME_FLAGS[id];
  if (homeFlag) return <SvgXml xml={homeFlag} {...size} />;
  return (
    <Suspense fallback={<MissingFlag {...size} />}>
      <WorldFlag id={id} {...size} />
    </Suspense>
  );
}
