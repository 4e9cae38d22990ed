import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics';
import { Platform } from 'react-native';
import type { HapticsPort } from './types';

// Only Android's own effects follow its haptics setting; the library's others drive the motor directly.
const isAndroid = Platform.OS === 'android';
const lightImpact = () => impactAsync(ImpactFeedbackStyle.Light);
const play = (effect: Promise<void>) => void effect.catch(() => undefined);

export const haptics: HapticsPort = {
  selection: () => play(isAndroid ? performAndroidHapticsAsync(AndroidHaptics.Clock_Tick) : selectionAsync()),
  lightImpact: () =>
    play(
      isAndroid ? performAndroidHapticsAsync(AndroidHaptics.Virtual_Key).catch(lightImpact) : lightImpact(),
    ),
};
