/*
 * Draws the iOS clear button beside the browser's input. The focus handlers are taken out of the
 * other props, so that the component can track editing and still call those it was given.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput } from 'react-native';
import { device } from '../device/index.web';
import type { SystemTextInputComponent } from './types';

export const SystemTextInput: SystemTextInputComponent = ({ onFocus, onBlur, ...props }) => {
  const [isEditing, setIsEditing] = useState(false);
  // Other values of `clearButtonMode` draw no button. The button also waits for a non-empty
  // `value`, so an input that is not given its value does not get one.
  const hasClearButton = device.os() === 'ios' && props.clearButtonMode === 'while-editing' && isEditing;

  // A fragment, so that the button becomes the input's neighbour in the caller's row.
  return (
    <>
      <TextInput
        {...props}
        onFocus={(event) => {
          setIsEditing(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsEditing(false);
          onBlur?.(event);
        }}
      />
      {hasClearButton && !!props.value && (
        <Pressable
          role="button"
          aria-label="Clear text"
          tabIndex={-1}
          style={styles.button}
          onPress={() => props.onChangeText?.('')}
        >
          <Text style={styles.cross}>×</Text>
        </Pressable>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  button: { width: 16, height: 16, margin: 4, borderRadius: 8, backgroundColor: '#aeaeb2' },
  cross: { color: 'white', fontSize: 14, lineHeight: 16, textAlign: 'center' },
});
