/*
 * Lays category buttons out in rows of two, each an icon beside a name. What a button does comes
 * with its item, so nothing here knows where it leads.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, StyleSheet, View } from 'react-native';

export interface CategoryItem {
  name: string;
  imageSrc: ImageKey;
  /**
   * Called without the press event, so an implementation cannot rely on an argument.
   */
  onPress(): void;
  /**
   * Also the React key of the button, and for the first of a pair the key of the row, so it has to
   * be unique among the items.
   */
  testID: string;
}

/** At most two rows, and only full ones. */
export function ShopAndDineCategoryButtonsView({ items }: { items: CategoryItem[] }) {
  // Three items give rows of 2 and 1, and the filter drops the second, so the third button is not
  // drawn. A fifth item is never reached by the slices. With full rows, flex 1 gives both buttons
  // the same width.
  const rows = [items.slice(0, 2), items.slice(2, 4)].filter((row) => row.length === 2);
  return (
    <View style={styles.block}>
      {rows.map((row) => (
        <View key={row[0]?.testID} style={styles.row}>
          {row.map((item) => (
            <ShopAndDineCategoryButton key={item.testID} {...item} />
          ))}
        </View>
      ))}
    </View>
  );
}

function ShopAndDineCategoryButton({ name, imageSrc, onPress, testID }: CategoryItem) {
  return (
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      testID={testID}
    >
      <Picture name={imageSrc} size={40} style={styles.icon} />
      <Typography variant="small4" style={styles.name}>
        {name}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { marginVertical: SPACINGS.c20 },
  row: {
    flexDirection: 'row',
    gap: SPACINGS.c10,
    marginHorizontal: SPACINGS.c20,
    marginBottom: SPACINGS.c10,
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 5,
    borderTopColor: COLORS.yellow,
    borderRadius: 5,
    backgroundColor: COLORS.white,
    boxShadow: shadow({ opacity: 0.1, radius: 5 }),
  },
  pressed: { backgroundColor: COLORS.lightGray },
  icon: { margin: 5 },
  name: { flex: 1, marginRight: SPACINGS.c20 },
});
