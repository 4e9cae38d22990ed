import { type FunctionComponent, memo as memoizeBy } from 'react';

function isSame<Props extends object>(before: Props, after: Props) {
  const names = Object.keys(after);
  return (
    names.length === Object.keys(before).length &&
    names.every((name) => Object.is(Reflect.get(before, name), Reflect.get(after, name)))
  );
}

/**
 * React's own `memo`, given a comparison. Without one, React 19.2 never renews the `useEffectEvent` callbacks of the
 * component and its hooks: they go on seeing the first render's values.
 */
export const memo = <Props extends object>(Component: FunctionComponent<Props>) =>
  memoizeBy(Component, isSame);
