/*
 * Draws the nodes that become texts. Small factories build most rules: one kind shows the node's
 * own content, the other wraps children that are already drawn. Both put the node's style on top
 * of what the enclosing nodes hand down. The finished rules sit in one table by node type, which
 * is consulted before the block rules.
 */
import { openContentLink } from '@tarvo/core/links/openContentLink';
import { MarkdownText } from './MarkdownText';
import type { MarkdownRule } from './rule';

/**
 * The slash and a single blank before it are optional.
 */
const LINE_BREAK_TAG = /<br\s?\/?>/;

/**
 * The style key is looked up at drawing time, so one rule serves every set of merged styles. The
 * node's own style comes last in the array and wins over the inherited one.
 */
function renderContentWithTextProps(styleKey: string): MarkdownRule {
  return ({ node, styles, inherited }) => (
    <MarkdownText style={[inherited, styles[styleKey]]}>{node.content}</MarkdownText>
  );
}

/**
 * The parser ends the content of a code block with a line break, which would show as an empty last
 * line. Only one is removed, so a blank line that was written at the end stays.
 */
function renderTrimmedContentWithTextProps(styleKey: string): MarkdownRule {
  const render = renderContentWithTextProps(styleKey);
  return ({ node, ...input }) =>
    render({ ...input, node: { ...node, content: node.content.replace(/\n$/, '') } });
}

function renderChildrenWithTextProps(styleKey: string): MarkdownRule {
  return ({ children, styles, inherited }) => (
    <MarkdownText style={[inherited, styles[styleKey]]}>{children}</MarkdownText>
  );
}

/**
 * Neither 'text' nor 'textgroup' has an entry in the merged styles, so these two show the
 * inherited style alone.
 */
const textRenderer = renderContentWithTextProps('text');
const codeInlineRenderer = renderContentWithTextProps('code_inline');
const codeBlockRenderer = renderTrimmedContentWithTextProps('code_block');
const fenceRenderer = renderTrimmedContentWithTextProps('fence');
const strongRenderer = renderChildrenWithTextProps('strong');
const emphasisRenderer = renderChildrenWithTextProps('em');
const strikethroughRenderer = renderChildrenWithTextProps('s');
const textGroupRenderer = renderChildrenWithTextProps('textgroup');

/**
 * Needs no style, since a nested Text takes on that of the Text around it.
 */
const lineBreakRenderer: MarkdownRule = () => <MarkdownText>{'\n'}</MarkdownText>;

/** Apart from a line break, inline HTML shows as it was written. */
const htmlInlineRenderer: MarkdownRule = ({ node }) => (
  <MarkdownText>{LINE_BREAK_TAG.test(node.content) ? '\n\n' : node.content}</MarkdownText>
);

/**
 * Leaves out inherited because a link without a picture sits within a text group. Its color and
 * underline also reach the texts inside it through drawNode.
 */
const linkRenderer: MarkdownRule = ({ node, children, styles }) => (
  <MarkdownText role="link" style={styles.link} onPress={() => openContentLink(String(node.attributes.href))}>
    {children}
  </MarkdownText>
);

export const TEXT_RULES: Record<string, MarkdownRule> = {
  text: textRenderer,
  code_inline: codeInlineRenderer,
  code_block: codeBlockRenderer,
  fence: fenceRenderer,
  strong: strongRenderer,
  em: emphasisRenderer,
  s: strikethroughRenderer,
  textgroup: textGroupRenderer,
  hardbreak: lineBreakRenderer,
  softbreak: lineBreakRenderer,
  html_inline: htmlInlineRenderer,
  link: linkRenderer,
};
