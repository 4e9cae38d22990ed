/*
 * Draws a row of tabs of which one is selected, and holds that selection itself. A press goes
 * through `select`, which stores the option's value and then hands the whole option to `onChange`.
 * The new value makes the affected `ControlButton`s fade and restyles their labels.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Typography } from '../../atoms/Typography';
import { COLORS } from '../../tokens/colors';
import type { LabelledOption } from '../TabBar/labelledOption';
import { ControlButton, type SegmentStyle } from './ControlButton';

interface SegmentedControlProps<Option extends LabelledOption> {
  /**
   * Each label is a translation key and also the React key, so labels must differ within one
   * control. Values must differ too, or several tabs would be active together.
   */
  options: readonly Option[];
  /** Read on first showing only: from then on the control holds the selection. */
  defaultValue?: Option;
  onChange?(option: Option): void;
  containerStyle?: StyleProp<ViewStyle>;
  controlButtonStyle?: SegmentStyle;
  activeControlButtonStyle?: SegmentStyle;
  labelStyle?: StyleProp<TextStyle>;
  activeLabelStyle?: StyleProp<TextStyle>;
}

export function SegmentedControl<Option extends LabelledOption>({
  options,
  defaultValue,
  onChange,
  containerStyle,
  controlButtonStyle,
  activeControlButtonStyle,
  labelStyle,
  activeLabelStyle,
}: SegmentedControlProps<Option>) {
  const { i18n } = useSprintfTranslation();
  // Without a default the first option is selected; with no options either, the value is
  // undefined. Later changes to `options` do not reset it, so if the selected value disappears
  // from them, no tab is active.
  const [selectedValue, setSelectedValue] = useState((defaultValue ?? options[0])?.value);

  // Pressing the selected tab calls `onChange` again, so callers must tolerate repeats.
  function select(option: Option) {
    setSelectedValue(option.value);
    onChange?.(option);
  }

  return (
    <View role="tablist" style={[styles.track, containerStyle]}>
      {options.map((option) => {
        // Compared by value rather than by object, so a caller may build new option objects on
        // each render without losing the selection.
        const isActive = option.value === selectedValue;
        return (
          <ControlButton
            key={option.label}
            isActive={isActive}
            buttonStyle={controlButtonStyle}
            activeButtonStyle={activeControlButtonStyle}
            onPress={() => select(option)}
            style={styles.segment}
            testID={option.testID}
          >
            <Typography
              variant="small1DarkBlue"
              style={[styles.label, labelStyle, isActive && activeLabelStyle]}
            >
              {i18n.t(option.label)}
            </Typography>
          </ControlButton>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    gap: 3,
    padding: 3,
    borderRadius: 20,
    backgroundColor: COLORS.lightGrayishBlue,
  },
  segment: { flexGrow: 1, flexShrink: 0, flexBasis: 0 },
  label: { textAlign: 'center' },
});
