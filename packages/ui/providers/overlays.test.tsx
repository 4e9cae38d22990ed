/*
 * Checks that sheets, pictures, modal pages and alerts belong to the screen that opened them.
 * `Message` is mounted as the inbox screen and offers one button for each kind of overlay, and the
 * tests then navigate away and back through `navigationRef`. `Order` is the exception: it holds a
 * leave question, so it stays until the question is answered.
 */
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { openDialogs } from '@tarvo/platform/simulator/dialogs';
import { openInGeneralStack } from '@tarvo/testing/generalStack';
import { press } from '@tarvo/testing/steps';
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { OverlayModal } from '../atoms/OverlayModal';
import { CustomBottomSheetModal } from '../organisms/CustomBottomSheetModal';
import { type LeaveQuestion, useLeaveQuestion, useModal } from './modal/modalContext';

/**
 * Records the question without answering it, so the test decides when the traveller agrees.
 */
const ask = jest.fn<void, Parameters<LeaveQuestion>>();
let openLate: () => void;

function Order() {
  useLeaveQuestion(true, ask);
  return <Text>Order</Text>;
}

function Message() {
  const [opened, setOpened] = useState('');
  const { openModal } = useModal();
  const alerts = useAlerts();
  const close = () => setOpened('');
  // Reassigned on each render, so a test can still call the screen's own functions after the
  // screen has been left, like an answer that arrives late.
  openLate = () => {
    openModal(<Text>Late page</Text>);
    alerts.show({ title: 'Late failure' });
  };
  return (
    <>
      <Text onPress={() => setOpened('sheet')}>Delete</Text>
      <Text onPress={() => setOpened('picture')}>Enlarge</Text>
      <Text onPress={() => openModal(<Text>Shown page</Text>)}>Read</Text>
      <Text onPress={() => openModal(<Order />)}>Book</Text>
      <CustomBottomSheetModal visible={opened === 'sheet'} onDismiss={close} title="Shown sheet" />
      <OverlayModal visible={opened === 'picture'} onRequestClose={close}>
        <Text>Shown picture</Text>
      </OverlayModal>
    </>
  );
}

const leave = () => act(() => navigationRef.navigate('SettingsScreen'));

beforeEach(() => openInGeneralStack('InboxScreen', Message));

test.each(['Delete', 'Enlarge', 'Read'])('what "%s" shows goes with its screen, for good', async (button) => {
  await press(button);
  expect(screen.getByText(/^Shown/)).toBeOnTheScreen();
  await leave();
  expect(screen.queryByText(/^Shown/)).toBeNull();
  // Coming back matters: an overlay that was merely hidden along with its screen would show again
  // here.
  await act(() => navigationRef.goBack());
  expect(screen.queryByText(/^Shown/)).toBeNull();
});

test('a screen that has been left opens nothing over the next one', async () => {
  await leave();
  await act(() => openLate());
  expect(screen.queryByText('Late page')).toBeNull();
  // The alert goes to the simulated dialogs and not to the rendered tree, so it needs a check of
  // its own.
  expect(openDialogs.get()).toEqual([]);
});

test('a page with something to lose stays until the traveller gives it up', async () => {
  await press('Book');
  await leave();
  expect(screen.getByText('Order')).toBeOnTheScreen();
  expect(ask).toHaveBeenCalledTimes(1);

  // The first argument of the question is its `leave` function. Calling it is the traveller's yes.
  await act(() => ask.mock.lastCall?.[0]());
  expect(screen.queryByText('Order')).toBeNull();
});
