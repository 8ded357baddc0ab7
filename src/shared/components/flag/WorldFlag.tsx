/*
 * Imports the whole set of flags, which is why Flag loads it lazily; unknown ids give null.
 */
import * as drawings from 'country-flag-icons/string/3x2';
import { SvgXml } from 'react-native-svg';
import type { FlagProps } from './Flag';

export default function WorldFlag({ id, ...size }: FlagProps) {
  const drawing = (drawings as Record<string, string>)[id];
  return <SvgXml xml={drawing ?? null} {...size} />;
}
