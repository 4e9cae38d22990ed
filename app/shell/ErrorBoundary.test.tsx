/*
 * Checks both ways out of a render error: a failure that passes is reported and drawn over, and
 * one that repeats leaves a button. `Fragile` throws for as long as its callback says so.
 */
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ErrorBoundary } from './ErrorBoundary';

const onRestart = jest.fn();
const reportCount = () => deviceLog('crashLog.recordError').length;

/**
 * The directive keeps React Compiler from reusing an earlier answer of `shouldFail`, which changes
 * while the prop stays the same.
 */
function Fragile({ shouldFail }: { shouldFail(): boolean }) {
  'use no memo';
  if (shouldFail()) throw new Error('Cannot draw');
  return <Text>Drawn</Text>;
}

function renderFailing(shouldFail: () => boolean) {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  return renderInApp(
    <ErrorBoundary onRestart={onRestart}>
      <Fragile shouldFail={shouldFail} />
    </ErrorBoundary>,
  );
}

test('a passing error is reported once, and the children are drawn again', async () => {
  // The report of the first failure raises the count from 0 to 1, so the second drawing succeeds.
  await renderFailing(() => reportCount() === 0);

  expect(screen.getByText('Drawn')).toBeOnTheScreen();
  expect(reportCount()).toBe(1);
  expect(onRestart).toHaveBeenCalledTimes(1);
});

test('an error that repeats shows a way to try again', async () => {
  let isBroken = true;
  await renderFailing(() => isBroken);

  isBroken = false;
  await fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  expect(screen.getByText('Drawn')).toBeOnTheScreen();
});
