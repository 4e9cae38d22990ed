/*
 * Draws one card of the carousel: picture, colored line, texts, pill and an optional hot mark. The
 * caller passes the look, shared by all cards of a row, apart from the content of the single card.
 * Without content the same frame holds skeletons and cannot be pressed, so the layout hardly moves
 * when the data arrives. CardTexts handles the title and description and chooses between text and
 * skeleton on its own.
 */
import type { ImageSource } from '@tarvo/platform/image/types';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { GrayscaleOnConfig } from '../../atoms/GrayscaleOnConfig';
import { ImageWithFallback } from '../../atoms/ImageWithFallback';
import { Picture } from '../../atoms/Picture';
import { ShadowCard } from '../../atoms/ShadowCard';
import { Typography } from '../../atoms/Typography';
import { useIsMonotone } from '../../hooks/useIsMonotone';
import { useLoadingRole } from '../../hooks/useLoadingRole';
import { SkeletonPlaceholder } from '../../molecules/SkeletonPlaceholder';
import { COLORS, MONOCHROME_COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import type { TextVariant } from '../../tokens/textStyles';
import { ItemTypePill } from './ItemTypePill';

export const CARD_WIDTH = 270;
/**
 * Shared by the image and its skeleton, so both take up the same room.
 */
const PICTURE = { width: CARD_WIDTH, height: 135 };
/**
 * Also the width that the description leaves free beside the mark; the two must change together.
 */
const HOT_MARK_SIZE = 40;

/**
 * Settings for the appearance only. The carousel extends this type, so a field added here becomes
 * one of its props too.
 */
export interface CardLook {
  cardHeight?: number;
  /**
   * Hides the pill for every type; without it, a type that has no label still shows none.
   */
  hidePillButton?: boolean;
  isMonotoneSwitchEnable?: boolean;
  numberOfTitleLines?: number;
  numberOfDescriptionLines?: number;
  titleVariant?: TextVariant;
  descriptionVariant?: TextVariant;
  itemContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the whole area below the colored line, description and pill included.
   */
  itemTitleContainerStyle?: StyleProp<ViewStyle>;
  itemTitleStyle?: StyleProp<TextStyle>;
}

interface RecommendationCarouselItemProps {
  look: CardLook;
  /** Missing while the list loads. */
  content?: {
    type?: string;
    title: string;
    description: string;
    source: ImageSource;
    /**
     * A logo is fitted whole into the frame, whereas a photo fills it and may be cropped.
     */
    isLogoFallback: boolean;
  };
  hasHotIcon?: boolean;
  /**
   * Shared by the card and its pill, so both lead to the same place.
   */
  onPress(): void;
}

export function RecommendationCarouselItem(props: RecommendationCarouselItemProps) {
  const { look, content, hasHotIcon, onPress } = props;
  const { isMonotoneSwitchEnable } = look;
  const loadingRole = useLoadingRole();
  // The hook has to stay on the left of the &&: on the right it would be skipped whenever the
  // switch is off, and hooks must run in the same order on each render. Both conditions must hold
  // for the monochrome colors.
  const palette = useIsMonotone() && isMonotoneSwitchEnable ? MONOCHROME_COLORS : COLORS;

  // itemContainerStyle comes last and may override the width and height of the card. The role for
  // loading is spread after role="button", so it can replace that role while there is no content.
  return (
    <ShadowCard style={[styles.card, { height: look.cardHeight }, look.itemContainerStyle]}>
      <Pressable
        role="button"
        {...(!content && loadingRole)}
        disabled={!content}
        onPress={onPress}
        style={styles.face}
      >
        {content ? (
          <ImageWithFallback
            {...PICTURE}
            source={content.source}
            resizeMode={content.isLogoFallback ? 'contain' : 'cover'}
            isMonotoneSwitchEnable={isMonotoneSwitchEnable}
          />
        ) : (
          <SkeletonPlaceholder {...PICTURE} />
        )}
        <View style={[styles.accent, { backgroundColor: palette.yellow }]} />
        <View style={[styles.texts, look.itemTitleContainerStyle]}>
          <CardTexts {...props} />
          {!look.hidePillButton && <ItemTypePill type={content?.type} onPress={onPress} />}
        </View>
        {hasHotIcon && (
          <View style={styles.hotMark}>
            <GrayscaleOnConfig isMonotoneSwitchEnable={isMonotoneSwitchEnable}>
              <Picture name="icHot/icHot" size={HOT_MARK_SIZE} />
            </GrayscaleOnConfig>
          </View>
        )}
      </Pressable>
    </ShadowCard>
  );
}

function CardTexts({ look, content, hasHotIcon }: RecommendationCarouselItemProps) {
  // Defaults to one line of title and two of description, and longer texts are cut.
  const { numberOfTitleLines = 1, numberOfDescriptionLines = 2 } = look;
  // Follows the font size set on the device. With two title lines and a scale of 1.5, the title
  // box is 60 high with a line height of 27; a fixed height would cut enlarged letters.
  const { fontScale } = useWindowDimensions();
  if (!content) {
    return (
      <>
        <SkeletonPlaceholder width="80%" height={20} />
        <SkeletonPlaceholder width="100%" height={16} />
      </>
    );
  }

  // The title takes the same room however long it is, so that the cards line up.
  const titleBox = { height: 20 * numberOfTitleLines * fontScale, lineHeight: 18 * fontScale };
  // A blank description is left out, unless there is a hot mark: then the empty text is still
  // drawn. The end margin keeps long descriptions from running under the mark.
  return (
    <>
      <Typography
        variant={look.titleVariant ?? 'small4'}
        numberOfLines={numberOfTitleLines}
        style={[titleBox, look.itemTitleStyle]}
      >
        {content.title}
      </Typography>
      {(hasHotIcon || content.description.trim() !== '') && (
        <Typography
          variant={look.descriptionVariant ?? 'small3'}
          numberOfLines={numberOfDescriptionLines}
          style={hasHotIcon && styles.besideHotMark}
        >
          {content.description}
        </Typography>
      )}
    </>
  );
}

/**
 * face clips the picture to the rounded corners. texts grows to fill the rest of the card, which
 * lets the automatic top margin of the pill push it to the bottom edge.
 */
const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, marginTop: SPACINGS.c04, backgroundColor: COLORS.white },
  face: { flex: 1, borderRadius: 8, overflow: 'hidden' },
  accent: { height: 4 },
  texts: { flexGrow: 1, gap: SPACINGS.c02, paddingHorizontal: SPACINGS.c12, paddingVertical: SPACINGS.c08 },
  besideHotMark: { marginEnd: HOT_MARK_SIZE },
  hotMark: { position: 'absolute', right: SPACINGS.c10, bottom: SPACINGS.c10 },
});
