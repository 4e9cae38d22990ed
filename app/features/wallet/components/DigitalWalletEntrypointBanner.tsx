/*
 * Draws a banner that leads to the travel documents in the wallet. One flag switches both its
 * texts between viewing existing documents and adding the first, while the layout stays the same.
 * What a press does is left to the parent.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { ShadowView } from '@tarvo/ui/atoms/ShadowView';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

interface BannerProps {
  /**
   * Changes the wording only; onPress is called the same way in both cases, so the parent has to
   * choose the destination.
   */
  hasTravelDocument: boolean;
  onPress(): void;
}

export function DigitalWalletEntrypointBanner({ hasTravelDocument, onPress }: BannerProps) {
  const { t } = useSprintfTranslation();
  const linkText = t(hasTravelDocument ? 'dw_banner_view_button' : 'dw_banner_add_button');
  const description = t(
    hasTravelDocument ? 'dw_banner_my_travel_docs_description' : 'dw_banner_add_travel_docs_description',
  );

  // The link text becomes the accessible name and the description the hint, so a screen reader
  // hears the action before the explanation. The wrapper calls onPress without the press event.
  return (
    <Touchable aria-label={linkText} accessibilityHint={description} onPress={() => onPress()}>
      <ShadowView style={styles.card}>
        <Picture name="ic_travel_doc/ic_travel_doc" size={38} />
        <Typography variant="small3SoftBlack" numberOfLines={3} style={styles.description}>
          {description}
        </Typography>
        <View style={styles.link}>
          <Typography variant="small1DarkBlue" style={styles.linkText}>
            {linkText}
          </Typography>
          <Picture name="icForwardBlue/icForwardBlue" size={30} />
        </View>
      </ShadowView>
    </Touchable>
  );
}

/**
 * The height is fixed at 70, which is why the description is cut at three lines. It takes the
 * width left over by the picture and the 85 wide link.
 */
const styles = StyleSheet.create({
  card: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: SPACINGS.c12,
    paddingRight: SPACINGS.c04,
    borderRadius: 10,
    borderTopWidth: 5,
    borderTopColor: COLORS.yellow,
  },
  description: { flex: 1, marginLeft: SPACINGS.c10 },
  link: { width: 85, flexDirection: 'row', alignItems: 'center' },
  linkText: { flex: 1, textAlign: 'right' },
});
