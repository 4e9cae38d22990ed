import MarkdownIt, { type Token } from 'markdown-it';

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

function toNode({ type, tag, content, markup, attrs }: Token): MarkdownNode {
  const name = type === 'heading_open' ? `heading${tag.slice(1)}` : type.replace(/_open$/, '');
  return { type: name, content, markup, attributes: Object.fromEntries(attrs ?? []), children: [] };
}

function nest(tokens: Token[]): MarkdownNode[] {
  const root = wrapper('root', []);
  const open = [root];
  for (const token of tokens) {
    const isEmptyText = token.type === 'text' && !token.content;
    // The paragraphs of a tight list are hidden.
    if (token.hidden || isEmptyText) continue;
    const siblings = (open.at(-1) ?? root).children;
    if (token.nesting === -1) open.pop();
    else if (token.type === 'inline') siblings.push(...groupText(nest(token.children ?? [])));
    else {
      const node = toNode(token);
      siblings.push(node);
      if (token.nesting === 1) open.push(node);
    }
  }
  return root.children;
}

export function parseMarkdown(text: string) {
  return wrapper('body', nest(parser.parse(text, {})));
}
