/*
 * Checks that three loading views swap their placeholder for their children at the right moment.
 */
import { renderInApp } from '@tarvo/testing/render';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LoadingContainer } from './LoadingContainer';
import { LoadingFadeView } from './LoadingFadeView';
import { SkeletonPlaceholder } from './SkeletonPlaceholder';

const content = <Text>Gate 24</Text>;

// A row holds isLoading, the children and whether the box is expected. Undefined counts as
// loading, and false without children keeps the box too.
test.each([
  [true, content, true],
  [undefined, content, true],
  [false, undefined, true],
  [false, content, false],
])(
  'a skeleton gives way only to content that is known to be loaded (%#)',
  async (isLoading, children, isBox) => {
    await renderInApp(
      <SkeletonPlaceholder isLoading={isLoading} testID="box">
        {children}
      </SkeletonPlaceholder>,
    );
    // Box and content exclude each other, so both are counted in each row.
    expect(screen.queryAllByTestId('box')).toHaveLength(isBox ? 1 : 0);
    expect(screen.queryAllByText('Gate 24')).toHaveLength(isBox ? 0 : 1);
  },
);

// Both components take the same props and must name their indicator alike, so they share one body.
test.each([LoadingContainer, LoadingFadeView])(
  '%p shows its indicator, then its content',
  async (Loading) => {
    await renderInApp(<Loading isLoading>{content}</Loading>);
    expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeOnTheScreen();
    expect(screen.queryByText('Gate 24')).toBeNull();
    // Rerendering tests the step from loading to loaded, not just two separate states.
    await screen.rerender(<Loading isLoading={false}>{content}</Loading>);
    expect(screen.queryByRole('progressbar')).toBeNull();
    expect(screen.getByText('Gate 24')).toBeOnTheScreen();
  },
);
