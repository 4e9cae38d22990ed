import { detections } from '@tarvo/platform/camera/index.web';
import type { CodeType } from '@tarvo/platform/camera/types';
import { addExpoModule, frontView, isAndroid } from '../nativeModule';

addExpoModule('ExpoCamera', { isModernBarcodeScannerAvailable: true });

/** On iOS this one format is read by another reader, which gives it another name. */
const TYPES: Record<CodeType, string> = {
  qr: 'qr',
  'pdf-417': isAndroid ? 'pdf417' : 'org.iso.PDF417',
  aztec: 'aztec',
  'upc-e': 'upc_e',
  'ean-13': 'ean13',
};

/** The native view reports one code at a time. */
detections.subscribe((codes) => {
  for (const { type, value } of codes)
    frontView('ViewManagerAdapter_ExpoCamera')?.onBarcodeScanned?.({
      nativeEvent: { type: TYPES[type], data: value },
    });
});
