/*
 * Checks through rendered components what reaches the screen reader, read back from the simulated
 * device's log. The first test covers text with a live role, the second an offline banner that is
 * mounted anew.
 */
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { renderInApp } from '@tarvo/testing/render';
import { act, screen } from '@testing-library/react-native';
import { Typography } from '../atoms/Typography';
import { InternetCheck } from '../organisms/InternetCheck';

const spoken = () => deviceLog('screenReader.announce').map(({ detail }) => detail);

test('an alert is read out once as it comes up, and another live text when it changes', async () => {
  const texts = (count: number) => (
    <>
      <Typography role="alert">Sold out</Typography>
      <Typography role="alert">Sold out</Typography>
      <Typography aria-live="polite">{count}</Typography>
      <Typography>{count} pieces</Typography>
    </>
  );
  // Both alerts come up in one render with the same words, so a single "Sold out" is expected. The
  // count 1 is there from the start and stays silent; only its change to 2 is read.
  await renderInApp(texts(1));
  await screen.rerender(texts(2));
  expect(spoken()).toEqual(['Sold out', '2']);
});

test('the loss of the line is read out, but not again on a page that opens without it', async () => {
  await renderInApp(<InternetCheck />);
  await act(() => simulatedNetwork.set(false));
  // A new key mounts a second banner while the line is still down.
  await screen.rerender(<InternetCheck key="another page" />);
  expect(spoken()).toHaveLength(1);
});
