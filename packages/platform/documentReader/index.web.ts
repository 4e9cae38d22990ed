import { simulatedValue } from '../simulator/simulatedValue';
import { createStandIn } from './standIn';
import type { DocumentReaderPort } from './types';

export const simulatedDocumentReader = {
  hasModule: simulatedValue(true, 'hasDocumentReader'),
  hasNfc: simulatedValue(true, 'hasNfc'),
};

/**
 * The getter is passed, not its value, so the one reader follows later changes of the switch.
 */
const standIn = createStandIn({ hasNfc: simulatedDocumentReader.hasNfc.get });

export const documentReader: DocumentReaderPort = {
  nativeModule: () => (simulatedDocumentReader.hasModule.get() ? standIn : undefined),
};
