/*
 * Renders ImageWithFallback and plays the part of the network: a test fires load and error events
 * on the img elements by hand, then reads which pictures are left in the box. The helpers find the
 * box by its testID and rely on the drawing order, in which the running download comes last.
 */
import { initConfigAtom } from '@tarvo/core/domains/content/config/initConfigAtom';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { renderInApp } from '@tarvo/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { IMAGES } from '../assets/images';
import { ImageWithFallback, type ImageWithFallbackProps } from './ImageWithFallback';

const FIRST = 'https://pictures.example/first.png';
const SECOND = 'https://pictures.example/second.png';

const image = (props: Partial<ImageWithFallbackProps>) => (
  <ImageWithFallback source={{ uri: FIRST }} testID="box" {...props} />
);

const box = () => screen.getByTestId('box');
const pictures = () => box().queryAll((node) => node.type === 'img');
/**
 * Lists the layers from bottom to top. A picture whose address is neither of the two constants
 * counts as bundled.
 */
const layers = () =>
  pictures().map(({ props }) => ([FIRST, SECOND].includes(props.src) ? props.src : 'bundled'));

/**
 * The download is the last img because the default picture is drawn before it. The natural size of
 * 200 by 100 gives the proportion of 2 from which the expected sides further down follow.
 */
function answer(event: 'load' | 'error') {
  const download = pictures().at(-1);
  if (!download) throw new Error('Nothing is being downloaded');
  return fireEvent(download, event, { currentTarget: { naturalWidth: 200, naturalHeight: 100 } });
}

test('the default picture lies under a download until it has loaded', async () => {
  await renderInApp(image({ isShowLoading: true }));
  expect(layers()).toEqual(['bundled', FIRST]);
  expect(screen.queryByRole('progressbar')).toBeNull();
  await answer('load');
  expect(layers()).toEqual([FIRST]);
});

// Without a value the default of 2 attempts applies, and 0 is raised to 1, since a picture is
// tried at least once.
test.each([
  [undefined, 2],
  [0, 1],
  [3, 3],
])('with retries %s it gives up after %i attempts', async (retries, attempts) => {
  await renderInApp(image({ retries }));
  // Every error but the last must bring the same address back for another attempt, so it is looked
  // for before each answer.
  for (let attempt = 0; attempt < attempts; attempt++) {
    expect(layers()).toContain(FIRST);
    await answer('error');
  }
  expect(layers()).toEqual(['bundled']);
});

test('a picture that was lost is fetched again when the line is back', async () => {
  simulatedNetwork.set(false);
  await renderInApp(image({ retries: 1 }));
  // With a single attempt allowed, this one error makes the picture lost, and only the return of
  // the network can start it again.
  await answer('error');
  expect(layers()).toEqual(['bundled']);

  await act(() => simulatedNetwork.set(true));
  await answer('load');
  expect(layers()).toEqual([FIRST]);
});

test('a reused instance does not keep the failure of its last address', async () => {
  // One error is final here, so the second picture can appear only if the failure count was not
  // carried over to the new address.
  await renderInApp(image({ retries: 1 }));
  await answer('error');
  await screen.rerender(image({ retries: 1, source: { uri: SECOND } }));
  await answer('load');
  expect(layers()).toEqual([SECOND]);
});

test('without the default picture, the spinner shows until the failure leaves the box empty', async () => {
  await renderInApp(image({ isShowFallback: false, isShowLoading: true, retries: 1 }));
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeOnTheScreen();
  await answer('error');
  expect(box()).toBeEmptyElement();
});

// An empty address and a missing source leave the default picture. For the bundled icon, the one
// layer is the icon itself.
test.each([{ uri: '' }, null, IMAGES['icBack/icBack']()])('nothing is downloaded for %j', async (source) => {
  await renderInApp(image({ source }));
  expect(layers()).toEqual(['bundled']);
});

// With a proportion of 2, a width of 300 gives a height of 300 / 2 = 150, and a height of 30 gives
// a width of 30 * 2 = 60. A side in the style beats the prop of that side, which beats size: in
// the fourth row the width is 30 from the style, and the height is 10 from size.
test.each<[Partial<ImageWithFallbackProps>, object]>([
  [{ size: 40 }, { width: 40, height: 40 }],
  [{ width: 300 }, { width: 300, height: 150 }],
  [{ height: 30 }, { width: 60, height: 30 }],
  [
    { size: 10, width: 20, style: [{ width: 30 }] },
    { width: 30, height: 10 },
  ],
  [
    { height: 186, style: { width: '100%' } },
    { width: '100%', height: 186 },
  ],
])('%j gives a loaded picture the box %j', async (props, sides) => {
  await renderInApp(image(props));
  await answer('load');
  expect(box()).toHaveStyle(sides);
});

test.each([true, false])('the monotone mode greys a picture only when it is marked: %s', async (isMarked) => {
  // The whole box is searched, since the filter may sit on a wrapper and not on the picture.
  const isGrey = () =>
    box().queryAll(({ props }) => Boolean(StyleSheet.flatten(props.style)?.filter)).length > 0;
  await renderInApp(image({ isMonotoneSwitchEnable: isMarked }));
  expect(isGrey()).toBe(false);
  // The config changes after the render, so a picture already on the screen has to follow it.
  await act(() => globalStore.set(initConfigAtom, { monotoneConfig: { isMonotoneEnabled: true } }));
  expect(isGrey()).toBe(isMarked);
});
