import { type BarcodeScanningResult, type BarcodeType, CameraView } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CodeCameraComponent, CodeType } from './types';

const LIBRARY_TYPES: Record<CodeType, BarcodeType> = {
  qr: 'qr',
  'pdf-417': 'pdf417',
  aztec: 'aztec',
  'upc-e': 'upc_e',
  'ean-13': 'ean13',
};

export const CodeCamera: CodeCameraComponent = ({ codeTypes, isActive, onDetect }) => {
  const camera = useRef<CameraView>(null);
  const [status, setStatus] = useState<'starting' | 'ready' | 'missing'>('starting');

  // The library's `active` prop works on iOS only.
  useEffect(() => {
    if (status !== 'ready') return;
    const change = isActive ? camera.current?.resumePreview() : camera.current?.pausePreview();
    change?.catch(console.error);
  }, [isActive, status]);

  function report({ type: libraryType, data }: BarcodeScanningResult) {
    const type = codeTypes.find((wanted) => LIBRARY_TYPES[wanted] === libraryType);
    if (type) onDetect([{ type, value: data }]);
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
