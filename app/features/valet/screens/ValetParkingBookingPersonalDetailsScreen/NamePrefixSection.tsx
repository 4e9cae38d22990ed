/*
 * Shows the name prefixes as a row of radio buttons and reports the chosen one to the parent. The
 * selection lives in the parent's `namePrefix`, so a press changes the picture only once the
 * parent passes the new value back.
 */
import type { ValetNamePrefix } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

const { button } = TEST_IDS.valetParkingBookPersonalDetailPage.form;

/**
 * `as const` keeps the values and translation keys as literal types, which `select` and `t` can
 * check. The order here is the order on screen, and `value` is also the React key, so it must stay
 * unique.
 */
const OPTIONS = [
  { value: 'MR', label: 'valet_parking_title_mr', testID: button.PRONOUNCE_MR },
  { value: 'MRS', label: 'valet_parking_title_mrs', testID: button.PRONOUNCE_MRS },
  { value: 'MS', label: 'valet_parking_title_ms', testID: button.PRONOUNCE_MS },
] as const;

export function NamePrefixSection({
  namePrefix,
  onSelect,
}: {
  /**
   * While undefined, it equals no option and all the radios show as unselected.
   */
  namePrefix?: ValetNamePrefix;
  onSelect(namePrefix: ValetNamePrefix): void;
}) {
  const { t } = useSprintfTranslation();

  // Pressing the option already selected logs and reports it again, as there is no check for a
  // change.
  function select(value: ValetNamePrefix) {
    logUserAction(`Selected name prefix: ${value}`, 'NamePrefixSection');
    onSelect(value);
  }

  return (
    <View role="radiogroup" style={styles.row}>
      {OPTIONS.map(({ value, label, testID }) => (
        <View key={value} style={styles.option}>
          <IconButton
            source={
              value === namePrefix ? 'icRadioSelected/icRadioSelected' : 'icRadioUnselected/icRadioUnselected'
            }
            size={24}
            role="radio"
            aria-checked={value === namePrefix}
            aria-label={t(label)}
            onPress={() => select(value)}
            testID={testID}
          />
          <Typography variant="body4">{t(label)}</Typography>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACINGS.c30 },
  option: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08 },
});
