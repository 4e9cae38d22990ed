/*
 * Shows Markdown terms in a card that starts cut off at a given height and grows to its full
 * length once the traveller presses the toggle. Expanding goes one way: nothing here sets the
 * state back, so the card collapses again only when it is mounted anew. The band with the toggle
 * is drawn over the text and goes away on expansion.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { Markdown } from '@tarvo/ui/organisms/Markdown/Markdown';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { GRADIENTS } from '@tarvo/ui/tokens/gradients';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface CardProps {
  description: string;
  /** The height while collapsed; 0 sets no limit. */
  availableHeight: number;
}

/**
 * Sets the margin under the clipped text, the band's height and its distance from the bottom,
 * which have to agree. In a card 300 high the text is cut at 260 and the band covers 220 to 260,
 * the last strip of visible text.
 */
const BAND_HEIGHT = 40;
const TERMS_STYLE = {
  body: { fontSize: 15, lineHeight: 18 },
  paragraph: { lineHeight: 18, marginTop: SPACINGS.c04, marginBottom: SPACINGS.c04 },
};

export function TermsAndConditionsCollapsibleCard({ description, availableHeight }: CardProps) {
  const { t } = useSprintfTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  // The caller passes 0 until its layout is measured, and the card is then left uncut rather than
  // squeezed to nothing.
  const isLimited = !isExpanded && availableHeight > 0;

  return (
    <View style={[styles.card, isLimited && { height: availableHeight }]}>
      <View style={isLimited && styles.clipped}>
        <Markdown style={TERMS_STYLE}>{description}</Markdown>
      </View>
      {!isExpanded && (
        <LinearGradient
          colors={GRADIENTS.termsAndConditionsGradient}
          locations={[0, 0.3, 0.5]}
          style={styles.band}
        >
          <Touchable hitSlop={12} style={styles.toggle} onPress={() => setIsExpanded(true)}>
            <Typography variant="small3" style={styles.toggleText}>
              {t('digital_wallet_tnc_view_more')}
            </Typography>
            <Picture name="icChevronDown/icChevronDown" size={16} tint={COLORS.qvxLinkBlue} />
          </Touchable>
        </LinearGradient>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden' },
  clipped: { flex: 1, marginBottom: BAND_HEIGHT, overflow: 'hidden' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: BAND_HEIGHT,
    height: BAND_HEIGHT,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c04 },
  toggleText: { color: COLORS.qvxLinkBlue },
});
