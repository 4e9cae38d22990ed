/*
 * Plays the camera in a browser or a test. Codes from the entry form, or from simulatedCamera on
 * the device handle, pass through the detections event to each mounted CodeCamera, which hands on
 * those of the types it was asked for. The form is drawn only where there is a DOM.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasDom } from '../simulator/browserStorage';
import { simulatedEvent, simulatedValue, useSimulatedValue } from '../simulator/simulatedValue';
import { CodeEntry } from './CodeEntry.web';
import type { CodeCameraComponent, CodeType, DetectedCode } from './types';

export const detections = simulatedEvent<DetectedCode[]>();

export const simulatedCamera = {
  isPresent: simulatedValue(true, 'camera.isPresent'),
  /** Holds one code before the camera, for one detection. */
  scan: (value: string, type: CodeType = 'qr') => detections.emit([{ type, value }]),
  /** One detection of several codes. */
  detect: detections.emit,
};

export const CodeCamera: CodeCameraComponent = ({ codeTypes, isActive, onDetect }) => {
  const isPresent = useSimulatedValue(simulatedCamera.isPresent);

  // An effect event sees the latest props, so the single subscription below never works with an
  // old codeTypes or isActive.
  const report = useEffectEvent((codes: DetectedCode[]) => {
    const wanted = codes.filter(({ type }) => codeTypes.includes(type));
    // onDetect promises at least one code, so an empty selection is not reported.
    if (isPresent && isActive && wanted.length > 0) onDetect(wanted);
  });
  useEffect(() => detections.subscribe((codes) => report(codes)), []);

  if (!isPresent) return null;
  return (
    <View testID="simulator_camera" style={[StyleSheet.absoluteFill, styles.picture]}>
      {hasDom && <CodeEntry codeTypes={codeTypes} isActive={isActive} onScan={simulatedCamera.scan} />}
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#3c4759' },
});
