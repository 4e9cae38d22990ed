/*
 * Defines the chat bubble styles: one base shape is spread into a bot and a user variant, which
 * each square off one bottom corner. The pressed styles carry just a background, so they have to
 * be layered after a variant.
 */
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

export const BUBBLE_WIDTH = '76%';

const bubble = {
  maxWidth: BUBBLE_WIDTH,
  marginVertical: SPACINGS.c08,
  paddingHorizontal: SPACINGS.c12,
  paddingVertical: SPACINGS.c10,
  borderRadius: 20,
  overflow: 'hidden',
} as const;

export const bubbleStyles = StyleSheet.create({
  bot: { ...bubble, borderBottomLeftRadius: 0, backgroundColor: COLORS.lightGray },
  botPressed: { backgroundColor: COLORS.black25 },
  user: {
    ...bubble,
    alignSelf: 'flex-end',
    marginRight: SPACINGS.c20,
    borderBottomRightRadius: 0,
    backgroundColor: COLORS.callToActionColor,
  },
  userPressed: { backgroundColor: COLORS.darkYellow },
});
