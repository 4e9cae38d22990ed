/*
 * Loads a tag by its id, then replaces itself with the detail modal, so that going back does not
 * return to the loader. Without a tag it goes back.
 */
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { LinkedTagLoader } from '../../../tags/components/LinkedTagLoader';

/** Opens a tag from a link. */
export function LuggoDetailLazyScreen({ route }: ScreenProps<'LuggoDetailLazyModalScreen'>) {
  const navigation = useTypedNavigation();
  return (
    <LinkedTagLoader
      id={route.params.id}
      onLoaded={(luggo) =>
        luggo ? navigation.replace('LuggoDetailModalScreen', { luggo }) : navigation.goBack()
      }
    />
  );
}
