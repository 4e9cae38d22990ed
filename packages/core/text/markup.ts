export const removeHTMLTags = (text: string) => text.replace(/<[^>]*>/g, '');

export const replaceBrToNewLine = (text: string) => text.replace(/<br\s?\/>/g, '\n');

export const removeHTMLNonBreakingSpaces = (text: string) => text.replaceAll('&nbsp;', ' ');

/** "&amp;" goes first, so that an entity which was escaped twice is decoded too. */
export const convertSpecialCharacters = (text: string) =>
  text.replaceAll('&amp;', '&').replaceAll('&lt;', '<').replaceAll('&gt;', '>').replaceAll('&apos;', "'");

export const removeBackSlashes = (text: string) => text.replaceAll('\\', '');

export const removeUnescapedMarkdownSymbols = (text: string) => text.replace(/(?<!\\)\*/g, '');

const MARKDOWN_IMAGE = /!\[([^\]]*)\]\(\s*(.*?)\s*\)/g;

export const removeMarkdownImages = (markdown: string) => markdown.replace(MARKDOWN_IMAGE, '').trim();

/** An image whose address cannot be resolved stays as it is. */
export const normalizeMarkdownImageURLs = (markdown: string, baseUrl: string) =>
  markdown.replace(MARKDOWN_IMAGE, (image, alternative: string, url: string) =>
    URL.canParse(url, baseUrl) ? `![${alternative}](${new URL(url, baseUrl)})` : image,
  );

/** Gives "//host" links a scheme and evens out the dashes of lists. */
export const normalizedMarkdownForHTML = (markdown: string) =>
  markdown.replace(/\(\s*(\/\/.*?)\)/g, '(https:$1)').replace(/\n\s*-\s*/g, '\n - ');
