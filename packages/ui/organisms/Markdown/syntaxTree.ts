import MarkdownIt, { type Token } from 'markdown-it';
import friendlyToCjk from 'markdown-it-cjk-friendly';

export interface MarkdownNode {
  /** "paragraph", "heading2", "link", … */
  type: string;
  content: string;
  /** The characters it was written with, such as the ")" after a list number. */
  markup: string;
  attributes: Record<string, string | number | undefined>;
  children: MarkdownNode[];
}

const parser = new MarkdownIt({ html: true, breaks: true, linkify: true });
// By itself the parser wants a blank between "**" and a letter where a Chinese or Japanese text has none.
parser.use(friendlyToCjk);

const BOLD_IN_CJK = /[\u2e80-\uffff]__|__[\u2e80-\uffff]/;
const { State } = parser.inline;
// That leaves out the underscores. A single one stays as written, since it may be part of a name.
parser.inline.State = class extends State {
  override scanDelims(start: number, canSplitWord: boolean) {
    const surroundings = this.src.slice(Math.max(start - 1, 0), start + 3);
    return super.scanDelims(start, canSplitWord || BOLD_IN_CJK.test(surroundings));
  }
};

const { linkify } = parser;
// The library's own way of finding bare domains also links "9.am", and "terminal.It" where a blank is missing.
linkify.add('www.', {
  validate: (text, position) => linkify.testSchemaAt(text, '//', position),
  normalize(match) {
    match.url = `http://${match.url}`;
  },
});
// Nor does such a text put blanks around a bare address: it ends where Chinese, Japanese or Korean begins.
for (const name of ['test', 'match', 'matchAtStart'] as const) {
  const find = linkify[name].bind(linkify);
  Object.assign(linkify, { [name]: (text: string) => find(text.replace(/[\u2010-\uffff]/g, ' ')) });
}

/** The parser limits the depth of blocks, but not that of emphasis, and too deep a tree overflows the stack. */
const MAX_DEPTH = 100;

function wrapper(type: string, children: MarkdownNode[]): MarkdownNode {
  return { type, content: '', markup: '', attributes: {}, children };
}

function holdsImage(node: MarkdownNode): boolean {
  return node.type === 'image' || node.children.some(holdsImage);
}

/** A picture cannot sit inside a text, so each run of text around the pictures becomes one group. */
function groupText(nodes: MarkdownNode[]): MarkdownNode[] {
  const groups: MarkdownNode[] = [];
  for (const node of nodes) {
    const last = groups.at(-1);
    if (node.type === 'image') groups.push(node);
    else if (node.type === 'link' && holdsImage(node))
      groups.push({ ...node, type: 'blocklink', children: groupText(node.children) });
    else if (holdsImage(node)) groups.push(...groupText(node.children));
    else if (last?.type === 'textgroup') last.children.push(node);
    else if (node.type !== 'softbreak') groups.push(wrapper('textgroup', [node]));
  }
  return groups;
}

function nameOf({ type, tag }: Token, parent: MarkdownNode) {
  if (type === 'heading_open') return `heading${tag.slice(1)}`;
  // As in a list without blank lines, its text starts level with the dot or number.
  if (type === 'paragraph_open' && parent.type === 'list_item') return 'list_paragraph';
  return type.replace(/_open$/, '');
}

function toNode(token: Token, parent: MarkdownNode): MarkdownNode {
  const { content, markup, attrs } = token;
  return {
    type: nameOf(token, parent),
    content,
    markup,
    attributes: Object.fromEntries(attrs ?? []),
    children: [],
  };
}

function nest(tokens: Token[]): MarkdownNode[] {
  const root = wrapper('root', []);
  const open = [root];
  for (const token of tokens) {
    const isEmptyText = token.type === 'text' && !token.content;
    // The paragraphs of a tight list are hidden.
    if (token.hidden || isEmptyText) continue;
    const parent = open.at(-1) ?? root;
    const siblings = parent.children;
    if (token.nesting === -1) open.pop();
    else if (token.type === 'inline') siblings.push(...groupText(nest(token.children ?? [])));
    else if (token.nesting === 1 && open.length > MAX_DEPTH) open.push(parent);
    else {
      const node = toNode(token, parent);
      siblings.push(node);
      if (token.nesting === 1) open.push(node);
    }
  }
  return root.children;
}

export function parseMarkdown(text: string) {
  return wrapper('body', nest(parser.parse(text, {})));
}
