import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useFrontCheck } from './front';
import type { Navigation } from './routes';

const MOVES = [
  'navigate',
  'goBack',
  'push',
  'replace',
  'reset',
  'pop',
  'popTo',
  'popToTop',
  'dispatch',
] as const;

/**
 * The screen's own navigation, which moves the traveller only while that screen is in front: a late answer leaves
 * them where they have gone since. What has to move them from anywhere goes through `navigationRef`.
 */
export function useTypedNavigation() {
  const navigation = useNavigation<Navigation>();
  const isInFront = useFrontCheck();
  return useMemo(() => {
    const own = { ...navigation };
    for (const move of MOVES) {
      Reflect.set(own, move, (...args: unknown[]) => {
        if (isInFront()) Reflect.apply(navigation[move], navigation, args);
      });
    }
    return own;
  }, [navigation, isInFront]);
}
