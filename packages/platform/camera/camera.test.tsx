/*
 * Checks how the phone's CodeCamera turns the library's scan results into detections. The mocked
 * CameraView keeps the props it was last rendered with, so a test renders first and then calls
 * onBarcodeScanned by hand.
 */
import { render } from '@testing-library/react-native';
import type { CameraViewProps } from 'expo-camera';
import { CODE_TYPES } from './types';

const { CodeCamera } = jest.requireActual<typeof import('./index')>('./index.tsx');

let camera: CameraViewProps = {};
jest.mock('expo-camera', () => ({
  CameraView(props: CameraViewProps) {
    camera = props;
    return null;
  },
}));

/**
 * The result type demands a position, which CodeCamera does not read.
 */
const NOWHERE = { cornerPoints: [], bounds: { origin: { x: 0, y: 0 }, size: { width: 0, height: 0 } } };

// iOS reads PDF417, Code 39 and Codabar with a second reader, whether or not they were asked for.
test.each([
  ['qr', 'qr'],
  ['pdf417', 'pdf-417'],
  ['org.iso.PDF417', 'pdf-417'],
  ['aztec', 'aztec'],
  ['upc_e', 'upc-e'],
  ['ean13', 'ean-13'],
  ['org.iso.Code39', undefined],
])('a code that the library calls %s is reported as %s', async (libraryType, type) => {
  const onDetect = jest.fn();
  await render(<CodeCamera codeTypes={CODE_TYPES} isActive onDetect={onDetect} />);
  camera.onBarcodeScanned?.({ ...NOWHERE, type: libraryType, data: 'M1' });
  // The nesting is calls, arguments, codes: one call, whose one argument is a list of one code.
  // Code 39 has no type here, so no call is expected.
  expect(onDetect.mock.calls).toEqual(type ? [[[{ type, value: 'M1' }]]] : []);
});

test('Android reports what a code holds, not what it shows of it', async () => {
  const onDetect = jest.fn();
  await render(<CodeCamera codeTypes={CODE_TYPES} isActive onDetect={onDetect} />);
  camera.onBarcodeScanned?.({ ...NOWHERE, type: 'qr', data: 'Tag 7', raw: 'MEBKM:TITLE:Tag 7;;' });
  expect(onDetect).toHaveBeenCalledWith([{ type: 'qr', value: 'MEBKM:TITLE:Tag 7;;' }]);
});
