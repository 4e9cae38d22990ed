import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { ImageViewer } from '@tarvo/ui/organisms/ImageViewer';

export function ImagesBroswerScreen({ route, navigation }: ScreenProps<'ImagesBroswerScreen'>) {
  return (
    <ImageViewer urls={route.params.urls} index={route.params.index} onClose={() => navigation.goBack()} />
  );
}
