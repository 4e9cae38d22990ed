interface AttributedTypographyProps extends Omit<ViewProps, 'children'> {
  children: string;
  baseVariant: TextVariant;
  textStyle?: StyleProp<TextStyle>;
  annotationProps?: Record<string, { variant?: TextVariant; style?: StyleProp<TextStyle>; onPress?(): void }>;
}

/** Draws a text whose parts were marked with `annotate`. */
export function AttributedTypography({ children, baseVariant, textStyle, annotationProps = {}, style, ...props }: AttributedTypographyProps) {
  function renderToken({ content, annotation }: { content: string; annotation?: string }, position: number) {
    const run = lookUp(annotationProps, annotation);
    return (
      <Typography key={position} role={run?.onPress && 'link'} variant={run?.variant ?? baseVariant} style={[textStyle, run?.style]} onPress={run?.onPress}>
        {content}
      </Typography>
    );
  }

  return (
    <View style={[styles.row, style]} {...props}>
      <Typography variant={baseVariant} style={[styles.text, textStyle]}>{tokenizedText(children).map(renderToken)}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
  text: { flexShrink: 1 },
});
