/*
 * Draws a document as a card: background colour first, then the issuer's artwork, then name and
 * description on top. `useCardSize` works out a size that fits the window, and the card takes its
 * width and height as props, so a caller can also choose another size.
 */
import { Image } from '@tarvo/platform/image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PAGE_MARGIN } from '../components/WalletPage';
import { WalletText } from '../components/WalletText';
import { type CredentialDisplay, documentNameOf } from './credentialDisplay';

const MAX_WIDTH = 400;
/**
 * The proportions of a card 340 wide and 214 high.
 */
const HEIGHT_PER_WIDTH = 214 / 340;

/**
 * Takes the page margin off both sides and caps the width at 400. At the cap the height is 400 *
 * 214 / 340 = 251.8, rounded to 252. The size follows the window, for example when the device is
 * turned.
 */
export function useCardSize() {
  const width = Math.min(useWindowDimensions().width - 2 * PAGE_MARGIN, MAX_WIDTH);
  return { width, height: Math.round(width * HEIGHT_PER_WIDTH) };
}

interface CredentialCardProps {
  displayData: CredentialDisplay;
  width: number;
  height: number;
}

/** The texts lie over the issuer's artwork, so the card can be read without a connection too. */
export function CredentialCard({ displayData, width, height }: CredentialCardProps) {
  return (
    <View style={[styles.card, { width, height, backgroundColor: displayData.backgroundColor }]}>
      <Image source={{ uri: displayData.svgUri }} style={[StyleSheet.absoluteFill, styles.artwork]} />
      <WalletText variant="heading" color="textInverse" numberOfLines={1} selectable={false}>
        {documentNameOf(displayData)}
      </WalletText>
      <WalletText variant="note" color="textInverse" selectable={false}>
        {displayData.credentialVctDisplayInfo.description}
      </WalletText>
    </View>
  );
}

/**
 * The artwork repeats the card's radius because the card does not clip its children; without it,
 * square corners would stick out. The wide right padding keeps the texts away from that edge.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    paddingVertical: 16,
    paddingLeft: 20,
    paddingRight: 64,
    borderRadius: 16,
    boxShadow: '0 -1px 8px #0E1A3040',
  },
  artwork: { borderRadius: 16 },
});
