/*
 * Takes three windows, a page, a question nested in it and a login beside it, through quick
 * changes of visibility under fake timers, then checks which texts are still drawn. The mocked
 * modal also keeps a list, `lostWindows`, which must be empty at the end of each case. Every case
 * runs with 1000 ms and with 100 ms between steps, so that changes land both after a window has
 * settled and while it is still moving.
 */
import { lostWindows } from '@tarvo/testing/iosWindows';
import { renderInApp } from '@tarvo/testing/render';
import { passTime } from '@tarvo/testing/steps';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SystemWindow } from './SystemWindow';

// The factory hands out the same module that `lostWindows` comes from, so the test reads the list
// of the very mock that `SystemWindow` draws with.
jest.mock('react-native/Libraries/Modal/Modal', () => require('@tarvo/testing/iosWindows'));

interface Windows {
  page?: boolean;
  question?: boolean;
  login?: boolean;
}

const App = ({ page = false, question = false, login = false }: Windows) => (
  <>
    <SystemWindow aria-label="page" visible={page}>
      <Text>Page</Text>
      <SystemWindow aria-label="question" visible={question}>
        <Text>Leave?</Text>
      </SystemWindow>
    </SystemWindow>
    {login && (
      <SystemWindow aria-label="login">
        <Text>Login</Text>
      </SystemWindow>
    )}
  </>
);

// A window takes less than a second to come, and more than a tenth.
describe.each([1000, 100])('on iOS, every %d ms,', (stepMs) => {
  test.each<[string, Windows[], string[]]>([
    ['a question and the page beneath it close together', [{ page: true, question: true }, {}], []],
    ['a page closes under its question', [{ page: true, question: true }, { question: true }], []],
    ['a page opens again at once', [{ page: true }, {}, { page: true }], ['Page']],
    ['another window takes its place', [{ page: true, question: true }, { login: true }], ['Login']],
    ['a window that was taken away makes room', [{ login: true }, { page: true }], ['Page']],
  ])('%s', async (_, steps, left) => {
    jest.useFakeTimers();
    const { rerender } = await renderInApp(<App />, { os: 'ios' });
    for (const step of steps.slice(0, -1)) {
      await rerender(<App {...step} />);
      // One that is unmounted must have come.
      if (Object.values(step).some(Boolean)) await passTime(step.login ? 1000 : stepMs);
    }
    // The last step gets no wait of its own: the windows have the 2500 ms of the loop below to
    // catch up.
    await rerender(<App {...steps.at(-1)} />);
    // Each window may wait for the one before, which is drawn in between.
    for (let turn = 0; turn < 5; turn += 1) await passTime(500);
    expect(screen.queryAllByText(/Page|Leave|Login/).map(({ props }) => props.children)).toEqual(left);
    // `splice(0)` empties the shared list while reading it, so one case's losses cannot fail the
    // next.
    expect(lostWindows.splice(0)).toEqual([]);
  });
});
