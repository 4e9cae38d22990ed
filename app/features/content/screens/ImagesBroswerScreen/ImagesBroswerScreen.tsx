/*
 * Hands the route's image urls and index to the image viewer and goes back one screen when the
 * viewer is closed.
 */
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { LazyImageViewer } from '@tarvo/ui/organisms/LazyImageViewer';

export function ImagesBroswerScreen({ route }: ScreenProps<'ImagesBroswerScreen'>) {
  const navigation = useTypedNavigation();
  return (
    <LazyImageViewer
      urls={route.params.urls}
      index={route.params.index}
      onClose={() => navigation.goBack()}
    />
  );
}
