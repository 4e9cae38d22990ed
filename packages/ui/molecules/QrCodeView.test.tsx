/*
 * Checks that an empty QR value draws no button, even while the enlarged view is asked for.
 */
import { renderInApp } from '@tarvo/testing/render';
import { screen } from '@testing-library/react-native';
import { QrCodeView } from './QrCodeView';

test('a booking without a reference draws nothing instead of failing', async () => {
  await renderInApp(<QrCodeView qrCodeValue="" isModalVisible />);
  expect(screen.queryByRole('button')).toBeNull();
});
