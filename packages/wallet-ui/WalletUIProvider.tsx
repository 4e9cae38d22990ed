/*
 * Hands the fixed THEME to everything rendered inside it.
 */
import type { PropsWithChildren } from 'react';
import { THEME, ThemeContext } from './theme/theme';

export function WalletUIProvider({ children }: PropsWithChildren) {
  return <ThemeContext value={THEME}>{children}</ThemeContext>;
}
