import { createContext, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** By then the cards above have their height. */
const DELAY_MS = 700;

type SetCardPosition = (event: LayoutChangeEvent, cardId: string) => void;

/** Each card of a page calls it with its layout and its name, as in `SettingCardsEnum`. */
export const CardPositionContext = createContext<SetCardPosition>(() => {});

/** Brings the card that a route names into view. The cards tell where they lie. */
export function useScroll(cardId: string | undefined) {
  const scrollViewRef = useRef<ScrollView>(null);
  const positions = useRef(new Map<string, number>());

  useEffect(() => {
    if (!cardId) return;
    const timer = setTimeout(() => {
      const y = positions.current.get(cardId) ?? 0;
      scrollViewRef.current?.scrollTo({ x: 0, y, animated: true });
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [cardId]);

  const setCardPosition: SetCardPosition = ({ nativeEvent }, id) => {
    positions.current.set(id, nativeEvent.layout.y);
  };

  return { scrollViewRef, setCardPosition };
}
