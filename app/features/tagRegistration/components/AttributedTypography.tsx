/*
 * Draws one string as running text in which marked parts have their own look and press action. The
 * string is split into tokens, and each token's annotation is looked up in `annotationProps`.
 */
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { tokenizedText } from '@tarvo/core/text/annotatedText';
import { Typography } from '@tarvo/ui/atoms/Typography';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';
import type { StyleProp, TextStyle, ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';

interface AttributedTypographyProps extends Omit<ViewProps, 'children'> {
  children: string;
  baseVariant: TextVariant;
  textStyle?: StyleProp<TextStyle>;
  /**
   * The keys are the annotation names used in the text. A part without an entry here is drawn in
   * the base variant and cannot be pressed.
   */
  annotationProps?: Record<string, { variant?: TextVariant; style?: StyleProp<TextStyle>; onPress?(): void }>;
}

/** Draws a text whose parts were marked with `annotate`. */
export function AttributedTypography({
  children,
  baseVariant,
  textStyle,
  annotationProps = {},
  style,
  ...props
}: AttributedTypographyProps) {
  // Tokens have no id, and the same words may occur twice, so the position is the key. The run's
  // style comes last and wins over `textStyle`. Only a part with a press action gets the link
  // role.
  function renderToken({ content, annotation }: { content: string; annotation?: string }, position: number) {
    const run = lookUp(annotationProps, annotation);
    return (
      <Typography
        key={position}
        role={run?.onPress && 'link'}
        variant={run?.variant ?? baseVariant}
        style={[textStyle, run?.style]}
        onPress={run?.onPress}
      >
        {content}
      </Typography>
    );
  }

  // The tokens are nested in one outer text, so they flow and wrap as a single paragraph and not
  // as separate boxes.
  return (
    <View style={[styles.row, style]} {...props}>
      <Typography variant={baseVariant} style={[styles.text, textStyle]}>
        {tokenizedText(children).map(renderToken)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
  text: { flexShrink: 1 },
});
