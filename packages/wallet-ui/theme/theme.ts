/*
 * Holds the UI's colours in one object that is also the context's default, so useTheme works
 * without a provider above it.
 */
import { createContext, use } from 'react';

export const THEME = {
  colors: {
    backgroundBrandStrong: '#0E2A5C',
    backgroundBrandSubtle: '#E7F0F9',
    backgroundAccent: '#FFC23C',
    backgroundNeutralPrimary: '#FFFFFF',
    backgroundNeutralSecondary: '#F3F5F9',
    backgroundScrim: '#0E1A3099',
    borderNeutral: '#E6E9EF',
    iconBrandDefault: '#13579A',
    iconPositiveDefault: '#1B7F4B',
    iconNegativeDefault: '#C62F3B',
    textBrandDefault: '#13579A',
    textBrandStrong: '#0E2A5C',
    textNeutralPrimary: '#1C2330',
    textNeutralSecondary: '#5B6472',
    textInverse: '#FFFFFF',
  },
};

export type ThemeColor = keyof typeof THEME.colors;

export const ThemeContext = createContext(THEME);

/**
 * The wrapper object is new on each call, so hook dependencies should name the theme inside it.
 */
export const useTheme = () => ({ theme: use(ThemeContext) });
