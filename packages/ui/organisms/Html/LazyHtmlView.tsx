/*
 * Hands HtmlView to lazyComponent through a dynamic import, picking its named export.
 */
import { lazyComponent } from '../../atoms/lazyComponent';

export const LazyHtmlView = lazyComponent(async () => (await import('./HtmlView')).HtmlView);
