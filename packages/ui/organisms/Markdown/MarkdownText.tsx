/*
 * Gives every text of a Markdown tree one set of shared props through a context, without passing
 * them down by hand.
 */
import { createContext, useContext } from 'react';
import { Text, type TextProps } from 'react-native';
import { DEFAULT_TEXT_PROPS } from '../Html/htmlStyles';

export const MarkdownTextPropsContext = createContext<TextProps>(DEFAULT_TEXT_PROPS);

export function MarkdownText(props: TextProps) {
  const textProps = useContext(MarkdownTextPropsContext);
  // The shared props are spread last, so they win over a prop of the same name from a rule.
  return <Text {...props} {...textProps} />;
}
