/*
 * Draws a text button in one of two colour looks and puts a spinner in place of the text while it
 * is busy. A look names theme colours by key, and the keys are resolved on render, so the button
 * follows the current theme. DimmingButton supplies the press handling, the button role and the
 * dimming.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/theme';
import { CustomSpinner } from './CustomSpinner';
import { DimmingButton } from './DimmingButton';
import { WalletText } from './WalletText';

export const CustomButtonSize = { SMALL: 40, LARGE: 50 } as const;

const LOOKS = {
  primary: { fill: 'backgroundAccent', border: 'backgroundAccent', text: 'textBrandStrong' },
  secondary: { fill: 'backgroundNeutralPrimary', border: 'textBrandDefault', text: 'textBrandDefault' },
} as const;

interface CustomButtonProps {
  /**
   * A plain string, because it also serves as the accessible name, which stays in place while the
   * spinner stands in for the text.
   */
  children: string;
  onPressed(): void;
  variant?: keyof typeof LOOKS;
  /**
   * A minimum height: longer text can still make the button taller.
   */
  size?: (typeof CustomButtonSize)[keyof typeof CustomButtonSize];
  isFullWidth?: boolean;
  /**
   * Blocks presses like `isDisabled`, but keeps the full opacity.
   */
  isBusy?: boolean;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function CustomButton({
  children,
  onPressed,
  variant = 'primary',
  size = CustomButtonSize.LARGE,
  isFullWidth = true,
  isBusy,
  isDisabled,
  style,
}: CustomButtonProps) {
  const { colors } = useTheme().theme;
  const look = LOOKS[variant];

  return (
    <DimmingButton
      aria-label={children}
      aria-busy={isBusy}
      disabled={isBusy || isDisabled}
      onPress={() => onPressed()}
      style={[
        styles.button,
        { minHeight: size, alignSelf: isFullWidth ? 'stretch' : 'center' },
        { backgroundColor: colors[look.fill], borderColor: colors[look.border] },
        isDisabled && styles.disabled,
        style,
      ]}
    >
      {isBusy ? (
        <CustomSpinner size={24} strokeWidth={3} color={colors[look.text]} />
      ) : (
        <WalletText variant="strong" color={look.text} isCentred>
          {children}
        </WalletText>
      )}
    </DimmingButton>
  );
}

const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 6,
    borderRadius: 25,
    borderWidth: 1,
  },
  disabled: { opacity: 0.5 },
});
