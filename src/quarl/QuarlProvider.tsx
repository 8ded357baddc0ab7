/*
 * Picks the light or dark theme by colour scheme and hands it down the tree, where useQuarlTheme
 * reads it.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { lightTheme, type QuarlTheme } from './themes';

/**
 * A component with no provider above it gets the light theme.
 */
const QuarlContext = createContext<QuarlTheme>(lightTheme);

type QuarlProviderProps = {
  themeTokens: { light: QuarlTheme; dark: QuarlTheme };
  colorScheme: 'light' | 'dark';
  children: ReactNode;
};

export function QuarlProvider({ themeTokens, colorScheme, children }: QuarlProviderProps) {
  return <QuarlContext value={themeTokens[colorScheme]}>{children}</QuarlContext>;
}

export function useQuarlTheme() {
  return useContext(QuarlContext);
}
