/*
 * Draws the options as a scrolling group of radio buttons. It keeps no state: a press passes the
 * entry's index to `onSelect`, and the mark moves only when the parent hands back a new
 * `selectedValue`.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import type { WheelPickerComponent } from './types';

/** A list in the wheel's place. Like the wheel, it reports only a change of entry. */
export const WheelPicker: WheelPickerComponent = ({ options, selectedValue, onSelect, ...props }) => (
  <ScrollView {...props} role="radiogroup" contentContainerStyle={styles.entries}>
    {options.map(({ label, value }, index) => (
      <Pressable
        key={value}
        role="radio"
        aria-checked={value === selectedValue}
        onPress={() => value !== selectedValue && onSelect(index)}
        style={[styles.entry, value === selectedValue && styles.selected]}
      >
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      </Pressable>
    ))}
  </ScrollView>
);

/**
 * `flexGrow` lets a short list fill the height and sit in its middle, while a long one still
 * scrolls.
 */
const styles = StyleSheet.create({
  entries: { flexGrow: 1, justifyContent: 'center', padding: 10 },
  entry: { padding: 8, borderRadius: 8 },
  selected: { backgroundColor: 'rgba(120, 120, 128, 0.16)' },
  label: { fontSize: 20, textAlign: 'center' },
});
