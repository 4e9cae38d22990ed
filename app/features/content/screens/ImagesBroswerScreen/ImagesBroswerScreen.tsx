import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { LazyImageViewer } from '@tarvo/ui/organisms/LazyImageViewer';

export function ImagesBroswerScreen({ route, navigation }: ScreenProps<'ImagesBroswerScreen'>) {
  return (
    <LazyImageViewer
      urls={route.params.urls}
      index={route.params.index}
      onClose={() => navigation.goBack()}
    />
  );
}
