import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass } from './wholeApp';

export const openSheets = () => screen.queryAllByTestId('sheet-backdrop');
export const openWindows = () => screen.container.queryAll(({ type }) => type === 'Modal');

/** As a person closes it: an alert by its last button, a sheet by a press beside it or else by its last button too. */
async function closeFront() {
  const dialog = simulatedDialogs.front();
  const [sheet] = openSheets();
  if (dialog) await act(() => simulatedDialogs.press(dialog.buttons.at(-1)?.text ?? ''));
  else if (sheet) {
    await fireEvent.press(sheet);
    const button = screen.queryAllByRole('button').at(-1);
    if (openSheets().includes(sheet) && button) await fireEvent.press(button);
  } else await act(() => openWindows().at(-1)?.props.onRequestClose?.());
  await pass(400);
}

/** Closes whatever lies over the page. */
export async function uncover() {
  for (let attempt = 0; attempt < 5; attempt++) await closeFront();
}
