import { COLORS } from './colors';

export const GRADIENTS = {
  defaultBackgroundGradient: [COLORS.darkBlue, COLORS.primaryColor],
  datePickerLeftGradient: ['rgba(255, 255, 255, 0.02)', 'rgba(255, 255, 255, 0.1)'],
  datePickerRightGradient: ['rgba(255, 255, 255, 0.1)', 'rgba(255, 255, 255, 0.02)'],
  termsAndConditionsGradient: [COLORS.transparentWhite, COLORS.white90, COLORS.white],
} as const;

/** Taken in place of the same keys of `GRADIENTS` while the monotone mode is on. */
export const MONOCHROME_GRADIENTS = { defaultBackgroundGradient: ['#282828', '#555555'] } as const;
