// No pattern here may read a text twice: a long one without the awaited end would freeze the app.

/** A "<" that no ">" follows stays. */
export const removeHTMLTags = (text: string) =>
  text.replace(/<[^>]*>?/g, (run) => (run.endsWith('>') ? '' : run));

export const removeHTMLNonBreakingSpaces = (text: string) => text.replaceAll('&nbsp;', ' ');

/** "&amp;" goes first, so that an entity which was escaped twice is decoded too. */
export const convertSpecialCharacters = (text: string) =>
  text.replaceAll('&amp;', '&').replaceAll('&lt;', '<').replaceAll('&gt;', '>').replaceAll('&apos;', "'");

export const removeBackSlashes = (text: string) => text.replaceAll('\\', '');

export const removeUnescapedMarkdownSymbols = (text: string) => text.replace(/(?<!\\)\*/g, '');

const IMAGE_TITLE = /\s(?:"[^"]*"|'[^']*')$/;

/** No part reaches into the next image. A title may hold brackets. */
const MARKDOWN_IMAGE = /!\[((?:[^\]!]|!(?!\[))*)\]\(((?:[^)!"]|!(?!\[)|"(?:[^"!]|!(?!\[))*")*)\)/g;

function replaceMarkdownImages(
  markdown: string,
  replace: (url: string, alternative: string, title: string) => string | undefined,
) {
  return markdown.replace(MARKDOWN_IMAGE, (image, alternative: string, address: string) => {
    const target = address.trim();
    const [title = ''] = target.match(IMAGE_TITLE) ?? [];
    const url = target.slice(0, target.length - title.length).trim();
    return (/[\n\r]/.test(url) ? undefined : replace(url, alternative, title)) ?? image;
  });
}

export const removeMarkdownImages = (markdown: string) => replaceMarkdownImages(markdown, () => '').trim();

/** An image whose address cannot be resolved stays as it is. */
export const normalizeMarkdownImageURLs = (markdown: string, baseUrl: string) =>
  replaceMarkdownImages(markdown, (url, alternative, title) =>
    URL.canParse(url, baseUrl) ? `![${alternative}](${new URL(url, baseUrl)}${title})` : undefined,
  );

/** Gives "//host" links a scheme and evens out the dashes of lists. */
export const normalizedMarkdownForHTML = (markdown: string) =>
  markdown
    .replace(/\(\s*(\/\/[^)\n\r]*\)?)/g, (start, rest: string) =>
      rest.endsWith(')') ? `(https:${rest}` : start,
    )
    .replace(/(\s+)(-\s*)?/g, (blanks, before: string, dash?: string) =>
      dash && before.includes('\n') ? `${before.slice(0, before.indexOf('\n'))}\n - ` : blanks,
    );
