/*
 * Draws one shop row: the logo, the name, a line on where the shop is, and the online short cut.
 * An open row gets the working short cut as a sibling of its button. A closed row gets only the
 * picture, inside the button and under a veil with a spoken label, and the row itself can still be
 * pressed.
 */
import { terminalName } from '@tarvo/core/domains/shops/shopAddress';
import type { ShopSummary } from '@tarvo/core/domains/shops/shopSummaries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { memo } from '@tarvo/ui/memo';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OnlineLinkIcon, OnlineLinkPicture } from './OnlineLinkIcon';
import { ShopLogo } from './ShopLogo';

/**
 * Both the row's height and the logo's square come from this, so the logo fills the row from top
 * to bottom.
 */
export const SHOP_ITEM_BASE_HEIGHT = 90;
export const SHOP_ITEM_MARGIN_NORMAL = 10;
export const SHOP_ITEM_MARGIN_LETTER_CHANGE = 30;

interface ShopItemProps {
  item: ShopSummary;
  onPress(): void;
  isOpen: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Of a brand's terminals, one of these is named first. */
  selectedLocationTerminals?: string[];
}

export const ShopItem = memo(function ShopItem({
  item,
  onPress,
  isOpen,
  style,
  testID,
  selectedLocationTerminals,
}: ShopItemProps) {
  const { t } = useSprintfTranslation();
  const { name, storeCount, terminals } = item;
  // The first of the brand's terminals that is among the selected ones, or else its first. With
  // terminals ['t1', 't2'] and ['T2'] selected it is 't2'; with nothing selected it is 't1'. Only
  // the brand's codes are upper-cased, so selectedLocationTerminals must hold upper-case codes.
  // The result is shown for a storeCount of 1 or less; above that the row gives the number of
  // locations.
  const terminal =
    terminals.find((code) => selectedLocationTerminals?.includes(code.toUpperCase())) ?? terminals[0];

  return (
    <View style={[styles.frame, style]}>
      <Pressable
        role="button"
        onPress={() => onPress()}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        testID={testID}
      >
        <ShopLogo path={item.shopLogoImg} side={SHOP_ITEM_BASE_HEIGHT} />
        <View style={styles.texts}>
          <Typography variant="button2" numberOfLines={2}>
            {name}
          </Typography>
          <Typography variant="small1">
            {storeCount > 1 ? t('shop_and_dine_row_locations', storeCount) : terminalName(t, terminal)}
          </Typography>
        </View>
        {!isOpen && (
          <>
            <OnlineLinkPicture item={item} />
            <View role="img" aria-label={t('shop_and_dine_list_closed_label')} style={styles.veil} />
          </>
        )}
      </Pressable>
      {/* Beside the row's button: a screen reader cannot reach one button inside another. */}
      {isOpen && <OnlineLinkIcon item={item} />}
    </View>
  );
});
ShopItem.displayName = 'ShopItem';

const styles = StyleSheet.create({
  frame: { borderRadius: 6, boxShadow: shadow({ offset: [1, 1], opacity: 0.1, radius: 3 }) },
  row: {
    height: SHOP_ITEM_BASE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: COLORS.white,
  },
  pressed: { backgroundColor: COLORS.lightGray },
  texts: { flex: 1, gap: SPACINGS.c04, marginStart: SPACINGS.c20, marginEnd: 50 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.closedShopVeil },
});
