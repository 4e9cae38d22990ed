/*
 * Defers importing the image viewer until `lazyComponent` calls this loader.
 */
import { lazyComponent } from '../atoms/lazyComponent';

export const LazyImageViewer = lazyComponent(async () => (await import('./ImageViewer')).ImageViewer);
