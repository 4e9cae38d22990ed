/*
 * Connects one channel's message, hide function and floor height to a `Snackbar`. The bar stays
 * mounted while the channel is empty and is only told that it is not visible.
 */
import { useAtomValue } from 'jotai';
import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Snackbar } from '../../molecules/Snackbar';
import { type SnackbarChannel, SnackbarMessagesContext, useSnackbar } from './snackbarContext';
import { snackbarFloorsAtom } from './snackbarFloor';

/**
 * Each channel is emptied by its own control, so dismissing one bar leaves the others' messages
 * alone.
 */
const HIDE = { general: 'hideSnackbar', tabBar: 'hideTabBarSnackbar', modal: 'hideModalSnackbar' } as const;

/** Draws the messages of one channel at the bottom of its parent. */
export function SnackbarHost({ channel, style }: { channel: SnackbarChannel; style?: StyleProp<ViewStyle> }) {
  const message = use(SnackbarMessagesContext)[channel];
  const hide = useSnackbar()[HIDE[channel]];
  const floor = useAtomValue(snackbarFloorsAtom)[channel];
  return (
    <Snackbar
      message=""
      {...message}
      visible={message !== undefined}
      onDismiss={hide}
      floor={floor}
      style={style}
    />
  );
}
