/*
 * Draws a product as a card: picture, title with price, text and up to two buttons. The card is
 * drawn first without its picture, reports its width through `onLayout`, and then gets a picture
 * of that width. Each button passes its own link to the quick link hook. Parts without content are
 * left out, so that they take up no gap.
 */
import type { ContentfulLink, ContentfulPageSection } from '@tarvo/api/records';
import { modifyContentfulImageURL, normalizeImageURL } from '@tarvo/core/text/urls';
import { StyleSheet, View } from 'react-native';
import { ImageWithFallback } from '../../atoms/ImageWithFallback';
import { PillButton, type PillButtonProps } from '../../atoms/PillButton';
import { ShadowView } from '../../atoms/ShadowView';
import { Typography } from '../../atoms/Typography';
import { useContentfulQuickLinkItem } from '../../hooks/useContentfulQuickLinkItem';
import { useLayout } from '../../hooks/useLayout';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import { BaseSection } from './BaseSection';

const { luggoCard, luggoProCard } = TEST_IDS.LuggoTrackMyBaggagePage;
/**
 * Width to height: a card 335 wide gets a picture 210 high.
 */
const PICTURE_RATIO = 335 / 210;

/**
 * Draws nothing without an action, so a single button fills the row by its `flex: 1`. The
 * remaining props are spread last and can replace the style or the handler set here.
 */
function ActionButton({ action, ...props }: { action?: ContentfulLink } & PillButtonProps) {
  const { onPress } = useContentfulQuickLinkItem();
  if (!action) return null;
  return (
    <PillButton textVariant="button1" style={styles.button} onPress={() => onPress(action)} {...props}>
      {action.title}
    </PillButton>
  );
}

export function ProductSection(section: ContentfulPageSection) {
  const { title, body, productImage, productPriceText, productPrimaryAction, productSecondaryAction } =
    section;
  const [layout, onLayout] = useLayout();
  // Zero until the first layout has been measured.
  const width = layout?.width ?? 0;

  // The picture waits for a width because it is part of the image's URL; a request before that
  // would ask for width 0. BaseSection is left out without a title, since even an empty one would
  // add a gap to `content`. The price goes with it, being its subtitle.
  return (
    <ShadowView testID={luggoProCard.CONTAINER} onLayout={onLayout} style={styles.card}>
      {width > 0 && productImage?.url ? (
        <ImageWithFallback
          source={{ uri: modifyContentfulImageURL(normalizeImageURL(productImage.url), { width }) }}
          width={width}
          height={width / PICTURE_RATIO}
          style={styles.picture}
        />
      ) : null}
      <View style={styles.content}>
        {Boolean(title) && (
          <BaseSection
            title={title}
            subtitle={
              Boolean(productPriceText) && <Typography variant="body1">{productPriceText}</Typography>
            }
          />
        )}
        {Boolean(body) && <Typography variant="body1">{body}</Typography>}
        {(productPrimaryAction || productSecondaryAction) && (
          <View style={styles.buttons}>
            <ActionButton
              action={productPrimaryAction}
              variant="primaryYellow"
              testID={luggoCard.BUY_NOW_BUTTON}
            />
            <ActionButton
              action={productSecondaryAction}
              variant="secondaryBlue"
              testID={luggoProCard.REGISTER_BUTTON}
            />
          </View>
        )}
      </View>
    </ShadowView>
  );
}

/**
 * The picture repeats the card's radius at its upper corners, and `overflow` clips it to them. A
 * change to one radius needs the other.
 */
const styles = StyleSheet.create({
  card: { marginBottom: SPACINGS.c30, borderRadius: 8, backgroundColor: COLORS.white },
  picture: { borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: 'hidden' },
  content: { padding: SPACINGS.c20, paddingTop: SPACINGS.c24, gap: SPACINGS.c30 },
  buttons: { flexDirection: 'row', gap: SPACINGS.c05 },
  button: { flex: 1 },
});
