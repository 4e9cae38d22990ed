/*
 * Lays out one suggestion as a pressable line with an icon, a title, an optional subtitle and an
 * optional remove button. The kind-specific renderers supply the texts and the press handler, and
 * this component holds the shared measures. The remove button stands beside the pressable area and
 * not inside it, so removing an entry does not also open it.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { HighlightText } from '@tarvo/ui/atoms/HighlightText';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { ICON_SIZE, SuggestionIcon, type SuggestionIconProps } from './SuggestionIcon';

/**
 * Also the width of the remove button, which makes its touch area a square of 40 by 40 and
 * explains why it needs no hit slop.
 */
export const SUGGESTION_HEIGHT = 40;

interface UniversalSearchSuggestionProps extends SuggestionIconProps {
  title?: string;
  subTitle?: string;
  /** Lines the subtitles of a section up. */
  titleWidth?: 50 | 70;
  /**
   * Takes the place of the icon entirely, so icon and iconStyle have no effect when it is given.
   */
  iconOverride?: ReactElement;
  /** Marked in the title and the subtitle. */
  searchKeywords?: string;
  onPress(): void;
  /**
   * Its presence is what draws the remove button.
   */
  onRemove?(): void;
  testID?: string;
}

/** One line: a result, a recent search or a popular one. */
export function UniversalSearchSuggestion(props: UniversalSearchSuggestionProps) {
  const { title, subTitle, titleWidth, icon, iconStyle, iconOverride, searchKeywords } = props;
  const { onPress, onRemove, testID } = props;
  const { t } = useSprintfTranslation();

  // With a subtitle, the title gets a minimum width and a line on its right, and the subtitle
  // fills the rest. A title longer than titleWidth can push that line further right. Without a
  // subtitle, the title fills the row. An empty subtitle counts as none, and Boolean() is needed
  // there because a bare empty string inside a View is an error in React Native.
  return (
    <View style={styles.row}>
      <Touchable onPress={onPress} style={styles.pressable} testID={testID}>
        <View style={styles.iconSlot}>
          {iconOverride ?? <SuggestionIcon icon={icon} iconStyle={iconStyle} />}
        </View>
        <View style={subTitle ? [styles.ruledTitle, { minWidth: titleWidth }] : styles.fill}>
          <HighlightText text={title} highlight={searchKeywords} />
        </View>
        {Boolean(subTitle) && (
          <View style={styles.fill}>
            <HighlightText text={subTitle} highlight={searchKeywords} />
          </View>
        )}
      </Touchable>
      {onRemove && (
        <IconButton
          source="icCrossBlack/icCrossBlack"
          size={10}
          tintColor={COLORS.darkGray}
          hitSlop={0}
          aria-label={t('transport_search_remove', title ?? '')}
          onPress={onRemove}
          style={styles.remove}
          testID={TEST_IDS.universalSearchPage.RECENT_SEARCH_REMOVE_ITEM_BUTTON}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: SUGGESTION_HEIGHT },
  pressable: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  iconSlot: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: SPACINGS.c08,
  },
  fill: { flex: 1 },
  ruledTitle: {
    marginRight: SPACINGS.c10,
    paddingRight: SPACINGS.c04,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: COLORS.separatorGray,
  },
  remove: { width: SUGGESTION_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
