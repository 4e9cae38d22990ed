import { lazyComponent } from '../../atoms/lazyComponent';

/** Rich text from the content system or the chatbot, drawn as the app's own texts and views. */
export const Markdown = lazyComponent(async () => (await import('./MarkdownView')).MarkdownView);
