import { NavigationRouteContext, useNavigation } from '@react-navigation/native';
import { use, useMemo } from 'react';
import { useFrontCheck } from './front';
import { leaveUnseen } from './leaveUnseen';
import { ReplacedContext } from './ReplaceablePage';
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
 * them where they have gone since, and `goBack` then only removes the screen. What has to move them from anywhere goes
 * through `navigationRef`.
 */
export function useTypedNavigation() {
  const navigation = useNavigation<Navigation>();
  const key = use(NavigationRouteContext)?.key;
  const isReplaced = use(ReplacedContext);
  const isInFront = useFrontCheck();
  return useMemo(() => {
    const own = { ...navigation };
    for (const move of MOVES) {
      Reflect.set(own, move, (...args: unknown[]) => {
        if (isInFront()) Reflect.apply(navigation[move], navigation, args);
        else if (move === 'goBack' && key && !isReplaced?.current) leaveUnseen(key);
      });
    }
    return own;
  }, [navigation, key, isReplaced, isInFront]);
}
