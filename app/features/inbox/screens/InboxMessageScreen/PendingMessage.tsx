import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { LoadingFadeView } from '@tarvo/ui/molecules/LoadingFadeView';
import { useEffect } from 'react';

/** Stands in for the message that a link names, and leaves the screen once it is known not to come. */
export function PendingMessage({ isLost }: { isLost: boolean }) {
  const navigation = useHeaderNavigationV2();

  useEffect(() => {
    if (!isLost) return;
    // Going back closes whichever screen is in front.
    if (navigation.isFocused()) navigation.goBack();
    else return navigation.addListener('focus', () => navigation.goBack());
  }, [isLost, navigation]);

  return <LoadingFadeView isLoading needFadeOutAnimation={false} />;
}
