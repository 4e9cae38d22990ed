/*
 * Joins the camera, its permission and the overlay into one scanning view. The camera is mounted
 * only once permission is given, whereas the overlay is there from the start. The measured width
 * of the view determines the focus window.
 */
import { CodeCamera } from '@tarvo/platform/camera';
import type { CodeType, DetectedCode } from '@tarvo/platform/camera/types';
import { StyleSheet, View } from 'react-native';
import { useLayout } from '../../hooks/useLayout';
import { FocusOverlay } from './FocusOverlay';
import { type FocusSettings, focusWindowIn } from './focusWindow';
import { useCameraPermission } from './useCameraPermission';

/**
 * Here value is mandatory, so callers need not handle a code without one.
 */
export type ScannedCode = Required<DetectedCode>;

interface ScannerViewProps extends FocusSettings {
  codeTypes: readonly CodeType[];
  /** Called for every detection, repeats included: the caller keeps its own guard. */
  onScan?(codes: ScannedCode[]): void;
  /** Called only if the permission had to be asked for. */
  onPermissionResult?(isGranted: boolean): void;
  /**
   * Pausing keeps the camera mounted and only passes the flag on.
   */
  isActive?: boolean;
  gradientColors?: readonly [start: string, end: string];
}

export function ScannerView({
  codeTypes,
  onScan,
  onPermissionResult,
  isActive = true,
  gradientColors,
  ...focusSettings
}: ScannerViewProps) {
  const [area, onLayout] = useLayout();
  const isPermitted = useCameraPermission(onPermissionResult);

  // Until the layout is known, the window is computed for width 0. A missing value becomes an
  // empty string to fulfil ScannedCode. The overlay comes after the camera so that it is drawn on
  // top.
  return (
    <View style={styles.area} onLayout={onLayout}>
      {isPermitted && (
        <CodeCamera
          codeTypes={codeTypes}
          isActive={isActive}
          onDetect={(codes) => onScan?.(codes.map(({ type, value }) => ({ type, value: value ?? '' })))}
        />
      )}
      <FocusOverlay
        area={area}
        focus={focusWindowIn(area?.width ?? 0, focusSettings)}
        gradientColors={gradientColors}
      />
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });
