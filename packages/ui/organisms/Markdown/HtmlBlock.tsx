/*
 * Draws a piece of HTML within Markdown, with the text props from the surrounding context. A color
 * that is not a string is left out of the base style.
 */
import { useContext } from 'react';
import type { TextStyle } from 'react-native';
import { LazyHtmlView } from '../Html/LazyHtmlView';
import { MarkdownTextPropsContext } from './MarkdownText';

export function HtmlBlock({ html, color }: { html: string; color: TextStyle['color'] }) {
  const textProps = useContext(MarkdownTextPropsContext);
  return (
    <LazyHtmlView
      html={html}
      defaultTextProps={textProps}
      baseStyle={typeof color === 'string' ? { color } : undefined}
    />
  );
}
