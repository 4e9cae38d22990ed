import { settings } from '@tarvo/settings';
import { NativeModules } from 'react-native';
import { createStandIn } from './standIn';
import type { DocumentReaderPort } from './types';

// A release must never pass off an invented passport as a read one.
const standIn = settings.isRelease ? undefined : createStandIn({ hasNfc: () => true, maxPassports: 2 });

export const documentReader: DocumentReaderPort = {
  nativeModule: () => NativeModules.WalletCoreDocumentReader ?? standIn,
};
