/*
 * Stacks the buttons for what to do after tracking a flight: go home, add the returning flight or,
 * where the caller allows it, add a connecting one. It holds no state and knows nothing of the
 * flight; the handlers it is given decide everything.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

interface NextStepButtonsProps {
  onHome(): void;
  onReturning(): void;
  /** Only an arrival has connecting flights. */
  onConnecting?(): void;
}

export function NextStepButtons({ onHome, onReturning, onConnecting }: NextStepButtonsProps) {
  const { t } = useSprintfTranslation();
  // Handlers go to the buttons as they are, so they receive whatever arguments a press passes. One
  // with optional parameters of its own should be wrapped by the caller. Leaving out
  // `onConnecting` removes its button altogether instead of disabling it.
  return (
    <View style={styles.column}>
      <PillButton
        variant="primaryBlue"
        leftIcon="Tab_bar/icHome/icHome"
        leftIconTint={COLORS.white}
        style={styles.button}
        onPress={onHome}
      >
        {t('flight_details_bookmark_return_to_home_button')}
      </PillButton>
      <PillButton
        variant="primaryBlue"
        leftIcon="trackFlightIcon/trackFlightIcon"
        leftIconTint={COLORS.white}
        style={styles.button}
        testID={TEST_IDS.flightDetailPage.trackFlight.departure.ADD_RETURNING_FLIGHT_BUTTON}
        onPress={onReturning}
      >
        {t('flight_details_bookmark_returning_flight_button')}
      </PillButton>
      {onConnecting && (
        <PillButton
          variant="secondaryBlue"
          leftIcon="icTackButtonNormal/icTackButtonNormal"
          style={styles.button}
          onPress={onConnecting}
        >
          {t('flight_details_bookmark_connecting_flight_button')}
        </PillButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: SPACINGS.c10 }, button: { minHeight: 42 } });
