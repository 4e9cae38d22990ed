/*
 * Holds the layout that travel tips share: a spread row and a spaced second block.
 */
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

export const tipStyles = StyleSheet.create({
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACINGS.c04 },
  nextBlock: { marginTop: SPACINGS.c06 },
});
