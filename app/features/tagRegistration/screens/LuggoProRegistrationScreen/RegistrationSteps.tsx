/*
 * Leads the user through the instruction pages in PAGES with a single button. Page changes in the
 * pager and presses of the button both go through usePagedSteps, whose index also drives the stage
 * indicator. On the last page a press runs findPairingObstacle, and its result either opens the
 * sheet of that name or calls onComplete.
 */
import { useBluetooth } from '@tarvo/core/device/bluetooth/useBluetooth';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Animation } from '@tarvo/ui/atoms/Animation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PaginatedScrollView } from '../../components/PaginatedScrollView';
import { StageIndicator } from '../../components/StageIndicator';
import { usePagedSteps } from '../../hooks/usePagedSteps';
import { useSheets } from '../../hooks/useSheets';
import type { PairingObstacle } from './findPairingObstacle';
import { findPairingObstacle } from './findPairingObstacle';
import { BluetoothPermissionModal, RationalePermissionModal } from './permissionSheets';

/**
 * Array order is display order, and the printed number comes from the position: the first entry
 * has index 0 and is numbered 1. The names double as React keys, so they must stay distinct. The
 * const assertion keeps the literal types of the keys that go to t and Animation.
 */
const PAGES = [
  {
    name: 'luggo_pro_bluetooth_instructions_step_power_on_lgp',
    instruction: 'luggo_pro_bluetooth_instructions_step_press_hold_flash_green',
    light: COLORS.luggoProGreen,
    gesture: 'luggo_pro_bluetooth_instructions_image_text_hold_button',
    animation: 'luggo_hold_three_seconds_instruction_animation',
  },
  {
    name: 'luggo_pro_bluetooth_instructions_step_enter_pairing',
    instruction: 'luggo_pro_bluetooth_instructions_step_press_twice_flash_blue',
    light: COLORS.luggoProBlue,
    gesture: 'luggo_pro_bluetooth_instructions_image_text_press_twice',
    animation: 'luggo_press_twice_instruction_animation',
  },
] as const;

export function RegistrationSteps({ onNextPress, onComplete }: { onNextPress(): void; onComplete(): void }) {
  const { t } = useSprintfTranslation();
  const { width } = useWindowDimensions();
  const { isBluetoothPoweredOn } = useBluetooth();
  const { pager, currentStepIndex, isLastStep, goTo, goToNextStep } = usePagedSteps(PAGES.length);
  const sheets = useSheets<PairingObstacle>();

  // The parent is told first, so it hears of presses that only turn the page or end in a sheet as
  // well. With two pages, a press at index 0 returns after goToNextStep, and a press at index 1
  // goes on to the check.
  async function next() {
    onNextPress();
    if (!isLastStep) return goToNextStep();
    // No result is kept between presses: after a sheet has been closed, the next press on the last
    // page checks everything afresh.
    const obstacle = await findPairingObstacle(isBluetoothPoweredOn);
    if (obstacle) sheets.open(obstacle);
    else onComplete();
  }

  // The press handler discards the promise of next, which works for the check because
  // findPairingObstacle turns its own failures into a result. The pager is the window's width less
  // c20 twice, and follows the window when that changes.
  return (
    <ActionPage
      action={{ children: t('luggo_pro_bluetooth_instructions_connect_button'), onPress: () => void next() }}
    >
      <PaginatedScrollView ref={pager} width={width - 2 * SPACINGS.c20} onPageChange={goTo}>
        {PAGES.map(({ name, instruction, light, gesture, animation }, index) => (
          <View key={name} style={styles.page}>
            <Typography role="heading" variant="header3" style={styles.text}>
              {t('luggo_pro_bluetooth_instructions_numbered_step', index + 1) + t(name)}
            </Typography>
            <Typography style={styles.text}>{t(instruction)}</Typography>
            <View style={styles.symbol}>
              <View style={[styles.light, { backgroundColor: light }]} />
              <Typography variant="header5">{t(gesture)}</Typography>
            </View>
            <Animation name={animation} size={180} />
          </View>
        ))}
      </PaginatedScrollView>
      <StageIndicator currentStep={currentStepIndex + 1} totalSteps={PAGES.length} />
      <Typography variant="button4" style={styles.note}>
        {t('luggo_pro_bluetooth_instructions_step_charging')}
      </Typography>
      <BluetoothPermissionModal {...sheets.propsOf('bluetooth')} />
      <RationalePermissionModal {...sheets.propsOf('location')} />
    </ActionPage>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SPACINGS.c24, paddingTop: SPACINGS.c20 },
  text: { textAlign: 'center' },
  symbol: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10 },
  light: { width: 28, height: 28, borderRadius: 14 },
  note: { textAlign: 'center', marginBottom: SPACINGS.c10 },
});
