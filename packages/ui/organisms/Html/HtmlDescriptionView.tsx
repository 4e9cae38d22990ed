/*
 * Puts the lazily loaded HTML renderer in a padded container, after collapsing the whitespace of
 * the content. The caller's other renderer props are spread last and so replace the base style and
 * text props set here, while tagsStyles is taken out beforehand and merged.
 */
import type { MixedStyleRecord } from '@native-html/render';
import { collapseHtmlWhitespace } from '@tarvo/core/text/htmlText';
import { mapValues } from 'es-toolkit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../../tokens/colors';
import type { HtmlViewProps } from './HtmlView';
import { BASE_STYLES, DEFAULT_TEXT_PROPS } from './htmlStyles';
import { LazyHtmlView } from './LazyHtmlView';

export const HTML_DESCRIPTION_VIEW_PADDING_HORIZONTAL = 16;

const DEFAULT_TAGS_STYLES: MixedStyleRecord = {
  strong: { fontWeight: '700' },
  b: { fontWeight: '700' },
  em: { fontStyle: 'italic' },
  i: { fontStyle: 'italic' },
  p: { marginVertical: 14 },
  a: { color: COLORS.htmlDescriptionLinkColor, textDecorationLine: 'underline' },
};

interface HtmlDescriptionViewProps extends Omit<HtmlViewProps, 'html'> {
  content: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Merges within each tag, since a plain spread would let a caller's { p: { fontSize: 17 } } drop
 * the default margin; here it becomes { marginVertical: 14, fontSize: 17 }. Tags without a default
 * come through the first spread.
 */
function overDefaults(tagsStyles: MixedStyleRecord = {}): MixedStyleRecord {
  return {
    ...tagsStyles,
    ...mapValues(DEFAULT_TAGS_STYLES, (defaults, tag) => ({ ...defaults, ...tagsStyles[tag] })),
  };
}

export function HtmlDescriptionView({
  content,
  style,
  tagsStyles,
  ...rendererProps
}: HtmlDescriptionViewProps) {
  return (
    <View style={[styles.container, style]}>
      <LazyHtmlView
        html={collapseHtmlWhitespace(content)}
        baseStyle={BASE_STYLES}
        defaultTextProps={DEFAULT_TEXT_PROPS}
        tagsStyles={overDefaults(tagsStyles)}
        {...rendererProps}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { paddingHorizontal: HTML_DESCRIPTION_VIEW_PADDING_HORIZONTAL },
});
