/*
 * Turns a Markdown string into React Native views. The text is parsed once per string into a tree,
 * whose root goes to drawNode together with the merged styles. That function walks the tree, picks
 * a rule for each node and hands it the finished children. Props shared by the texts, such as
 * selectable, travel by context instead.
 */
import { normalizeMarkdownImageURLs } from '@tarvo/core/text/markup';
import { settings } from '@tarvo/settings';
import { Fragment, type ReactNode, useMemo } from 'react';
import { View, type ViewProps } from 'react-native';
import { ContentGuard } from '../../molecules/ContentGuard';
import { DEFAULT_TEXT_PROPS } from '../Html/htmlStyles';
import { BLOCK_RULES, boxRenderer } from './blockRules';
import { MarkdownTextPropsContext } from './MarkdownText';
import { type MarkdownStyleOverrides, mergeMarkdownStyles, textPartOf } from './markdownStyles';
import type { MarkdownImageOptions, RuleInput } from './rule';
import { parseMarkdown } from './syntaxTree';
import { TEXT_RULES } from './textRules';

interface MarkdownProps extends Pick<ViewProps, 'testID' | 'onLayout'> {
  children?: string | null;
  style?: MarkdownStyleOverrides;
  renderImageOptions?: MarkdownImageOptions;
  selectable?: boolean;
}

/**
 * Draws depth first: the children are finished before the rule of their parent runs, so a rule
 * only has to place them.
 */
function drawNode(input: Omit<RuleInput, 'children'>): ReactNode {
  const { node, index, parents, styles, inherited } = input;
  // Only the children see this node in parents and its text style in inherited; its own rule gets
  // the unchanged input and adds its own style itself. A paragraph's lineHeight thus replaces the
  // one from body for the texts inside.
  const inside = {
    ...input,
    parents: [node, ...parents],
    inherited: { ...inherited, ...textPartOf(styles[node.type]) },
  };
  const children = node.children.map((child, place) => drawNode({ ...inside, node: child, index: place }));
  // A type without a rule of its own, such as paragraph or table, ends up as a plain box.
  const rule = TEXT_RULES[node.type] ?? BLOCK_RULES[node.type] ?? boxRenderer;
  return <Fragment key={index}>{rule({ ...input, children })}</Fragment>;
}

function MarkdownBody({
  children,
  style,
  renderImageOptions,
  selectable = false,
  ...viewProps
}: MarkdownProps) {
  // Parsing must not be repeated for a new style object: lists of messages redraw often.
  const tree = useMemo(
    () => parseMarkdown(normalizeMarkdownImageURLs(children ?? '', settings.content.airportUrl)),
    [children],
  );
  const styles = mergeMarkdownStyles(style);

  return (
    <MarkdownTextPropsContext value={{ ...DEFAULT_TEXT_PROPS, selectable }}>
      <View {...viewProps}>
        {drawNode({
          node: tree,
          index: 0,
          parents: [],
          styles,
          inherited: {},
          imageOptions: renderImageOptions ?? {},
        })}
      </View>
    </MarkdownTextPropsContext>
  );
}

export const MarkdownView = (props: MarkdownProps) => (
  <ContentGuard text={props.children}>
    <MarkdownBody {...props} />
  </ContentGuard>
);
