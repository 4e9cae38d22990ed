/*
 * Draws the nodes that become views rather than texts: images, linked images, list items, blocks
 * of HTML and, through boxRenderer, the remaining containers. Each rule takes only the box part of
 * a style, because the text part reaches the texts below through inherited. Nodes get here when
 * the text rules have no entry for their type.
 */
import { openContentLink } from '@tarvo/core/links/openContentLink';
import { Pressable, View } from 'react-native';
import { SPACINGS } from '../../tokens/spacings';
import { EnlargeableImage } from '../EnlargeableImage';
import { HtmlBlock } from './HtmlBlock';
import { MarkdownText } from './MarkdownText';
import { boxPartOf } from './markdownStyles';
import type { MarkdownRule } from './rule';

/**
 * Other sources draw nothing. A relative path fails the test, and so does a missing src, which
 * String turns into "undefined".
 */
const SHOWABLE_IMAGE = /^(https?:\/\/|data:image\/(png|gif|jpeg);base64)/i;

/** Paragraphs, headings, quotes, lists, tables and rules differ only in their style. */
export const boxRenderer: MarkdownRule = ({ node, children, styles }) => (
  <View role={node.type.startsWith('heading') ? 'heading' : undefined} style={boxPartOf(styles[node.type])}>
    {children}
  </View>
);

const htmlBlockRenderer: MarkdownRule = ({ node, inherited }) => (
  <HtmlBlock html={node.content} color={inherited.color} />
);

/**
 * Inside a blocklink the image is disabled, so that a press means the link and not the enlarged
 * picture.
 */
const imageRenderer: MarkdownRule = ({ node, parents, styles, imageOptions }) => {
  const { enableEnlargeImage = true, isShowFallback = true } = imageOptions;
  const uri = String(node.attributes.src);
  if (!SHOWABLE_IMAGE.test(uri)) return null;
  const isLinked = parents.some(({ type }) => type === 'blocklink');
  return (
    <EnlargeableImage
      uri={uri}
      alt={node.content}
      disabled={!enableEnlargeImage || isLinked}
      isShowFallback={isShowFallback}
      style={boxPartOf(styles.image)}
    />
  );
};

const linkedImageRenderer: MarkdownRule = ({ node, children }) => (
  <Pressable role="link" onPress={() => openContentLink(String(node.attributes.href))}>
    {children}
  </Pressable>
);

/**
 * The number is the start of the nearest ordered list plus the item's place: with start 3, the
 * item at index 2 written with ")" shows "5)". The parser sets start only when a list begins at
 * another number than 1, hence the fallback.
 */
const listItemRenderer: MarkdownRule = ({ node, index, children, parents, styles }) => {
  const start = Number(parents.find(({ type }) => type === 'ordered_list')?.attributes.start ?? 1);
  return (
    <View style={boxPartOf(styles.list_item)}>
      {parents.some(({ type }) => type === 'bullet_list') ? (
        <View style={boxPartOf(styles.bulletDot)} />
      ) : (
        <MarkdownText
          style={[styles.bullet, { marginRight: SPACINGS.c08 }]}
        >{`${start + index}${node.markup}`}</MarkdownText>
      )}
      <View style={boxPartOf(styles.listContent)}>{children}</View>
    </View>
  );
};

export const BLOCK_RULES: Record<string, MarkdownRule> = {
  html_block: htmlBlockRenderer,
  image: imageRenderer,
  blocklink: linkedImageRenderer,
  list_item: listItemRenderer,
};
