import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import type { MarkdownStyles } from './markdownStyles';
import type { MarkdownNode } from './syntaxTree';

export interface MarkdownImageOptions {
  enableEnlargeImage?: boolean;
  isShowFallback?: boolean;
}

export interface RuleInput {
  node: MarkdownNode;
  /** The node's place among its siblings. */
  index: number;
  /** Already drawn. */
  children: ReactNode;
  /** The enclosing nodes, the nearest first. */
  parents: MarkdownNode[];
  styles: MarkdownStyles;
  /** The text style that the enclosing nodes add up to. */
  inherited: TextStyle;
  imageOptions: MarkdownImageOptions;
}

/** Draws one type of node. */
export type MarkdownRule = (input: RuleInput) => ReactNode;
