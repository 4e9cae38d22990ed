import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet } from 'react-native';

interface TrackFlightButtonProps {
  buttonText: string;
  isBookmarked?: boolean;
  isLoading?: boolean;
  isDisabled?: boolean;
  /** The short lock after a press, during which the button keeps its colours. */
  isDebounceDisabled?: boolean;
  onPress(): void;
  testID?: string;
}

export function TrackFlightButton({
  buttonText,
  isBookmarked,
  isDisabled,
  isDebounceDisabled,
  ...props
}: TrackFlightButtonProps) {
  return (
    <PillButton
      {...props}
      variant={isBookmarked ? 'primaryRed' : 'primaryBlue'}
      isActiveOpacityDisabled
      disabled={isDisabled || isDebounceDisabled}
      isDisabledStyleEnabled={!isDebounceDisabled}
      textColor={isDebounceDisabled ? 'white' : undefined}
      leftIcon={isBookmarked ? undefined : 'trackFlightIcon/trackFlightIcon'}
      leftIconTint={isDisabled ? COLORS.darkGray : COLORS.white}
      style={styles.button}
    >
      {buttonText}
    </PillButton>
  );
}

// The outline sets the button off from the blue page and from the cards that scroll under it.
const styles = StyleSheet.create({ button: { minHeight: 42, borderColor: COLORS.white } });
