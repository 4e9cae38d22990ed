/*
 * Draws one filter option as a row with a label and a check box or radio mark, the whole row being
 * the tap target. It keeps no state: the caller passes in the selection and changes it in response
 * to onSelect.
 */
import { CheckBox } from '@tarvo/ui/atoms/CheckBox';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

interface MultiSelectOptionProps {
  label: string;
  isSelected: boolean;
  /**
   * Decides both the accessibility role and the mark that is drawn, so the two cannot disagree.
   */
  isMulti: boolean;
  /**
   * Called on every press, also when the option is already selected.
   */
  onSelect(): void;
  testID?: string;
}

export function MultiSelectOption({ label, isSelected, isMulti, onSelect, testID }: MultiSelectOptionProps) {
  return (
    <Touchable
      role={isMulti ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      onPress={() => onSelect()}
      style={styles.row}
      testID={testID}
    >
      <Typography variant="body4" style={styles.label}>
        {label}
      </Typography>
      {isMulti ? (
        <CheckBox isChecked={isSelected} />
      ) : (
        <Picture
          name={isSelected ? 'icRadioSelected/icRadioSelected' : 'icRadioUnselected/icRadioUnselected'}
          size={20}
        />
      )}
    </Touchable>
  );
}

/**
 * The label's 80% keeps a long text from running into the mark at the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACINGS.c16,
    paddingVertical: 14,
  },
  label: { width: '80%' },
});
