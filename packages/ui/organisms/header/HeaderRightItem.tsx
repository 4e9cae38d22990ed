/*
 * Draws at most one item at the right of a header, chosen by which options are filled in. The icon
 * and the text share one handler and one test ID, while sharing and the information page go to
 * components with options of their own. Icons for the first two cases pass through `fitIcon`,
 * which evens out their margins.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { ImageKey } from '../../assets/images';
import { IconButton } from '../../atoms/IconButton';
import { Touchable } from '../../atoms/Touchable';
import { Typography } from '../../atoms/Typography';
import { ShareButton } from '../../molecules/ShareButton';
import { SPACINGS } from '../../tokens/spacings';
import type { TextVariant } from '../../tokens/textStyles';
import { HeaderInfoButton, type HeaderInfoOptions } from './HeaderInfoButton';

export interface HeaderRightOptions extends HeaderInfoOptions {
  headerRightButtonIcon?: ImageKey;
  headerRightButtonIconSize?: number;
  /** What a screen reader calls the icon, where its usual name does not fit. */
  headerRightButtonLabel?: string;
  headerRightButtonText?: string;
  headerRightButtonTextVariant?: TextVariant;
  headerRightButtonTextStyle?: StyleProp<TextStyle>;
  headerRightButtonTestID?: string;
  onHeaderRightButtonPress?: () => void;
  shareButtonShareMessage?: string;
  shareButtonIcon?: ImageKey;
  shareButtonIconSize?: number;
  shareButtonTestID?: string;
}

/**
 * An icon that is missing here is announced as "more options", unless the caller gives a label.
 */
const ICON_LABELS: Partial<Record<ImageKey, TranslationKey>> = {
  'icEdit/icEdit': 'control_edit',
  'icTrash/icTrash': 'generic_delete',
  'icInfo/icInfo': 'generic_more_info',
  'Flight_Details/icShare/icShare': 'control_share',
};

/** These icons are drawn up to their edges. The header's others bring a margin of their own. */
const FULL_BLEED_ICONS: ImageKey[] = [
  'Flight_Details/icShare/icShare',
  'icOptions/icOptions',
  'icDotMore/icDotMore',
  'icTrash/icTrash',
];

/** Keeps every icon as far from the screen's edge as the information button. */
function fitIcon(icon: ImageKey, buttonSize = 40) {
  // A full-bleed icon gives up a fifth of the button on each side: at 40 the padding is 8 and the
  // image 24, which together make 40 again. Any other icon fills the whole 40.
  const padding = FULL_BLEED_ICONS.includes(icon) ? buttonSize / 5 : 0;
  // Padding already holds the image away from the edge, so a padded icon gets the smaller margin.
  const marginRight = padding ? SPACINGS.c05 : SPACINGS.c10;
  return { size: buttonSize - 2 * padding, style: { padding, marginRight } };
}

/** The first that the options ask for: an icon, sharing, an information page, a text. */
export function HeaderRightItem({ options, tintColor }: { options: HeaderRightOptions; tintColor: string }) {
  const { t } = useSprintfTranslation();
  const {
    headerRightButtonIcon: icon,
    headerRightButtonTestID: testID,
    infoButtonContentfulPageId: pageId,
  } = options;
  // The wrapper drops the press event and makes a missing handler harmless: the item is still
  // drawn, but a press does nothing.
  const onPress = () => options.onHeaderRightButtonPress?.();

  // The order of these checks is the precedence. With both an icon and a share message set, only
  // the icon shows.
  if (icon) {
    return (
      <IconButton
        aria-label={options.headerRightButtonLabel ?? t(ICON_LABELS[icon] ?? 'control_more_options')}
        source={icon}
        {...fitIcon(icon, options.headerRightButtonIconSize)}
        tintColor={tintColor}
        testID={testID}
        onPress={onPress}
      />
    );
  }
  // An empty message counts as none, and the choice moves on to the page and then the text.
  if (options.shareButtonShareMessage) {
    const { shareButtonIcon = 'Flight_Details/icShare/icShare' } = options;
    // An undefined size takes the default of 40, so the usual share icon is drawn at 24 with a
    // padding of 8.
    const { size, style } = fitIcon(shareButtonIcon, options.shareButtonIconSize);
    return (
      <ShareButton
        message={options.shareButtonShareMessage}
        icon={shareButtonIcon}
        iconSize={size}
        style={style}
        iconColor={tintColor}
        testID={options.shareButtonTestID}
      />
    );
  }
  if (pageId) return <HeaderInfoButton pageId={pageId} options={options} tintColor={tintColor} />;
  // Nothing was asked for, or the text is empty: the header's right side stays bare.
  if (!options.headerRightButtonText) return null;

  return (
    <Touchable style={styles.textButton} testID={testID} onPress={onPress}>
      <Typography
        variant={options.headerRightButtonTextVariant ?? 'header9WhiteMedium'}
        style={options.headerRightButtonTextStyle}
      >
        {options.headerRightButtonText}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({ textButton: { padding: SPACINGS.c10 } });
