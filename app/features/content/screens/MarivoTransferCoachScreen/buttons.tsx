/*
 * Provides the two kinds of row on the transfer coach page, both built on one base row with an
 * arrow at the right. One opens a Contentful link through the shared quick link hook, the other
 * leaves the press to its caller.
 */
import type { ContentfulLink } from '@tarvo/api/records';
import { ImageTextButton } from '@tarvo/ui/atoms/ImageTextButton';
import { useContentfulQuickLinkItem } from '@tarvo/ui/hooks/useContentfulQuickLinkItem';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

/**
 * The style is taken out of the props and merged after the row style. Left in the spread, it would
 * replace the whole array and the row would lose its padding. Other props come last and override
 * the defaults above them.
 */
function ArrowRow({ style, ...props }: ComponentProps<typeof ImageTextButton>) {
  return (
    <ImageTextButton
      rightImage="icArrowRightDarkBlue/icArrowRightDarkBlue"
      rightImageStyle={styles.arrow}
      isActiveOpacityDisabled
      style={[styles.row, style]}
      {...props}
    />
  );
}

/** Opens a coach operator's web page. */
export function TransferCoachButton(link: ContentfulLink) {
  const { onPress } = useContentfulQuickLinkItem();
  return (
    <ArrowRow textVariant="body4" style={styles.ruleBelow} onPress={() => onPress(link)}>
      {link.title}
    </ArrowRow>
  );
}

export function PageButton({ title, onPress }: { title: string; onPress(): void }) {
  return (
    <ArrowRow textVariant="body4Medium" style={styles.ruleAbove} onPress={onPress}>
      {title}
    </ArrowRow>
  );
}

/**
 * Operator rows have their line below and page rows above, so the information text between them is
 * ruled on both sides and the last page row ends without a line.
 */
const styles = StyleSheet.create({
  row: {
    paddingVertical: SPACINGS.c16,
    paddingHorizontal: 0,
    gap: SPACINGS.c12,
    borderColor: COLORS.separatorGray,
  },
  ruleAbove: { borderTopWidth: SAFE_HAIRLINE_WIDTH },
  ruleBelow: { borderBottomWidth: SAFE_HAIRLINE_WIDTH },
  arrow: { width: 10, height: 14 },
});
