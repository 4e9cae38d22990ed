import { type BarcodeScanningResult, type BarcodeType, CameraView } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CODE_TYPES, type CodeCameraComponent, type CodeType } from './types';

const LIBRARY_TYPES: Record<CodeType, BarcodeType> = {
  qr: 'qr',
  'pdf-417': 'pdf417',
  aztec: 'aztec',
  'upc-e': 'upc_e',
  'ean-13': 'ean13',
};

const REPORTED_TYPES: Record<string, CodeType | undefined> = {
  ...Object.fromEntries(CODE_TYPES.map((type) => [LIBRARY_TYPES[type], type])),
  // iOS reads this one with a reader of its own, which gives the system's name.
  'org.iso.PDF417': 'pdf-417',
};

export const CodeCamera: CodeCameraComponent = ({ codeTypes, isActive, onDetect }) => {
  const camera = useRef<CameraView>(null);
  const isRunning = useRef(true);
  const [status, setStatus] = useState<'starting' | 'ready' | 'missing'>('starting');

  // The library's `active` prop works on iOS only. Resuming a running camera would start it a second time.
  useEffect(() => {
    if (status !== 'ready' || isActive === isRunning.current) return;
    isRunning.current = isActive;
    const change = isActive ? camera.current?.resumePreview() : camera.current?.pausePreview();
    change?.catch(console.error);
  }, [isActive, status]);

  // Android's `data` is a text for display, which leaves parts of some codes out.
  function report({ type: libraryType, data, raw = data }: BarcodeScanningResult) {
    const type = REPORTED_TYPES[libraryType];
    if (type && codeTypes.includes(type)) onDetect([{ type, value: raw }]);
  }

  if (status === 'missing') return null;
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing="back"
      active={isActive}
      barcodeScannerSettings={{ barcodeTypes: codeTypes.map((type) => LIBRARY_TYPES[type]) }}
      onBarcodeScanned={isActive ? report : undefined}
      onCameraReady={() => setStatus('ready')}
      onMountError={() => setStatus('missing')}
    />
  );
};
