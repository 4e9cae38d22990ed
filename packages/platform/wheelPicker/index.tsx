/*
 * Wraps the native picker, turning its value callback into one that gives the index of the chosen
 * entry in `options`.
 */
import { Picker } from '@react-native-picker/picker';
import type { WheelPickerComponent } from './types';

export const WheelPicker: WheelPickerComponent = ({ options, onSelect, 'aria-label': label, ...props }) => (
  <Picker {...props} accessibilityLabel={label} onValueChange={(_value, index) => onSelect(index)}>
    {options.map((option) => (
      <Picker.Item key={option.value} label={option.label} value={option.value} />
    ))}
  </Picker>
);
