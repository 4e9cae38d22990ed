/*
 * Draws a rounded button whose look is stacked from the style layers of its variant. Loading
 * outlasts isLoading by a short delay, and for all that time the button is disabled and shows a
 * spinner in place of its icons and text. A press passes through a throttle before it reaches the
 * caller's handler.
 */
import { device } from '@tarvo/platform/device';
import { type ReactNode, useState } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { ImageKey } from '../assets/images';
import { useIsFirstPress } from '../hooks/useIsFirstPress';
import { useLingeringFlag } from '../hooks/useLingeringFlag';
import { memo } from '../memo';
import { COLORS, type ColorKey } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import type { TextVariant } from '../tokens/textStyles';
import { LoadingSpinner } from './LoadingSpinner';
import { Picture } from './Picture';
import { type PillButtonVariant, TEXT_VARIANTS_MAPPING, VARIANT_STYLES_MAPPING } from './pillButtonVariants';
import { Touchable, type TouchableProps } from './Touchable';
import { Typography } from './Typography';

export interface PillButtonProps extends Omit<TouchableProps, 'children'> {
  children?: ReactNode;
  variant?: PillButtonVariant;
  textVariant?: TextVariant;
  textStyle?: StyleProp<TextStyle>;
  /**
   * A key of COLORS and not a colour value. It wins over textStyle and over the colours of the
   * variant.
   */
  textColor?: ColorKey;
  isLoading?: boolean;
  /**
   * On by default; it lowers the vertical padding from c12 to c08.
   */
  isCompact?: boolean;
  isActive?: boolean;
  /** Whether `disabled` also changes the fill and the border. */
  isDisabledStyleEnabled?: boolean;
  leftIcon?: ImageKey;
  leftIconStyle?: StyleProp<ViewStyle>;
  leftIconTint?: string;
  rightIcon?: ImageKey;
  rightIconTint?: string;
  showCornerDot?: boolean;
  /** Presses that follow one within this time are dropped. */
  throttleMs?: number;
  /** How long the loading look outlasts `isLoading`. */
  shadowLoadingDelayMs?: number;
}

/**
 * onPress is taken out of the rest props, because they are spread last and would put it back in
 * place of the throttled handler. Others among them do win: an onPressIn or onPressOut from the
 * caller replaces the one that drives the highlight.
 */
export const PillButton = memo(function PillButton({
  children,
  variant = 'primaryWhite',
  textVariant,
  textStyle,
  textColor,
  style,
  isLoading = false,
  isCompact = true,
  isActive = false,
  disabled,
  isDisabledStyleEnabled = true,
  leftIcon,
  leftIconStyle,
  leftIconTint,
  rightIcon,
  rightIconTint,
  showCornerDot,
  throttleMs = 0,
  shadowLoadingDelayMs = 300,
  onPress,
  ...props
}: PillButtonProps) {
  const [isHighlighted, setIsHighlighted] = useState(false);
  // If loading ends at 1000 ms, a delay of 300 keeps this true until 1300. A new loading phase
  // within that time starts the wait afresh when it ends.
  const isBusy = useLingeringFlag(isLoading, shadowLoadingDelayMs);
  const isFirstPress = useIsFirstPress(throttleMs);

  function press(event: GestureResponderEvent) {
    if (isFirstPress()) onPress?.(event);
  }

  const looks = VARIANT_STYLES_MAPPING[variant];
  // The order decides which look wins where two set the same property: a button that is both
  // active and held down shows the highlight. A state that does not apply leaves undefined, which
  // adds no style.
  const layers = [
    looks.normal,
    isBusy ? looks.loading : undefined,
    isActive ? looks.active : undefined,
    isHighlighted ? looks.highlight : undefined,
  ];
  // A busy button keeps its loading look even when it is also disabled. isDisabledStyleEnabled
  // governs only the button part of this look; the text part applies in either case.
  const disabledLook = disabled && !isBusy ? looks.disabled : undefined;

  // While busy, the text is a single space, which keeps the height of a line so that the button
  // does not collapse. That leaves a screen reader nothing to speak, so a string child becomes the
  // label; other children give none.
  return (
    <Touchable
      aria-busy={isBusy}
      aria-label={isBusy && typeof children === 'string' ? children : undefined}
      disabled={disabled || isBusy}
      onPress={press}
      onPressIn={() => setIsHighlighted(true)}
      onPressOut={() => setIsHighlighted(false)}
      style={[
        commonStyles.button,
        isCompact && commonStyles.compactButton,
        layers.map((layer) => layer?.button),
        isDisabledStyleEnabled && disabledLook?.button,
        style,
      ]}
      {...props}
    >
      {isBusy && (
        <View style={commonStyles.loadingIconContainer}>
          <LoadingSpinner
            size="small"
            color={variant === 'secondaryWhite' || variant === 'tertiaryBlue' ? COLORS.white : undefined}
          />
        </View>
      )}
      {!isBusy && leftIcon && (
        <Picture name={leftIcon} tint={leftIconTint} style={[commonStyles.iconImage, leftIconStyle]} />
      )}
      <Typography
        variant={textVariant ?? TEXT_VARIANTS_MAPPING[variant]}
        style={[
          commonStyles.label,
          layers.map((layer) => layer?.text),
          disabledLook?.text,
          textStyle,
          textColor && { color: COLORS[textColor] },
          device.hasFontPadding() && commonStyles.raisedLabel,
        ]}
      >
        {isBusy ? ' ' : children}
      </Typography>
      {!isBusy && rightIcon && (
        <Picture name={rightIcon} tint={rightIconTint} style={commonStyles.iconImage} />
      )}
      {showCornerDot && <View style={commonStyles.cornerDot} />}
    </Touchable>
  );
});

/**
 * The spinner's container and the corner dot are positioned absolutely, so they do not move the
 * icons or the label. The raised label shifts up by 2 without changing the button's height.
 */
const commonStyles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACINGS.c08,
    borderRadius: 9999,
    borderWidth: 1,
    paddingHorizontal: SPACINGS.c16,
    paddingVertical: SPACINGS.c12,
  },
  compactButton: { paddingVertical: SPACINGS.c08 },
  label: { flexShrink: 1, textAlign: 'center' },
  raisedLabel: { top: -2 },
  loadingIconContainer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  iconImage: { width: 18, height: 18 },
  cornerDot: {
    position: 'absolute',
    top: -4,
    right: -2,
    width: 10,
    height: 10,
    borderRadius: 999,
    backgroundColor: COLORS.yellow,
  },
});
