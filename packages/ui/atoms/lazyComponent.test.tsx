/*
 * Checks that a preloaded component is drawn without an empty frame first, and that a failed load
 * is thrown while rendering but not remembered.
 */
import { render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Text } from 'react-native';
import { lazyComponent } from './lazyComponent';

const Word = ({ word }: { word: string }) => <Text>{word}</Text>;

test('what was preloaded is there from the first frame on', async () => {
  const Lazy = lazyComponent(async () => Word);
  await Lazy.preload();
  const onFrame = jest.fn();
  await render(
    <Profiler id="page" onRender={onFrame}>
      <Lazy word="here" />
    </Profiler>,
  );
  expect(screen.getByText('here')).toBeOnTheScreen();
  // A second call would mean that an empty frame came first and the word only with a change of
  // state.
  expect(onFrame).toHaveBeenCalledTimes(1);
});

test('what could not be loaded is loaded again when it is next drawn', async () => {
  const load = jest.fn(async () => Word).mockRejectedValueOnce(new Error('No connection'));
  const Lazy = lazyComponent(load);
  const quiet = jest.spyOn(console, 'error').mockImplementation();
  await expect(render(<Lazy word="here" />)).rejects.toThrow('No connection');
  quiet.mockRestore();
  // A new mount calls `preload` again. The failure was never stored, so `load` runs a second time
  // and succeeds.
  await render(<Lazy word="here" />);
  expect(screen.getByText('here')).toBeOnTheScreen();
});
