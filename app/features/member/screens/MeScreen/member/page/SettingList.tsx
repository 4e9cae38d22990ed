/*
 * Renders the settings as a column of tappable rows in the order given, with an icon, a label and
 * an arrow. The entries bring their own texts and handlers, so the list knows nothing of where a
 * row leads.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

export interface SettingEntry {
  /**
   * Also the React key of the row, so two entries in one list must not share an icon.
   */
  icon: ImageKey;
  label: string;
  onPress(): void;
  testID?: string;
}

export function SettingList({ settingList }: { settingList: SettingEntry[] }) {
  return (
    <View style={styles.list}>
      {settingList.map((entry) => (
        <SettingItem key={entry.icon} {...entry} />
      ))}
    </View>
  );
}

function SettingItem({ icon, label, onPress, testID }: SettingEntry) {
  return (
    <Touchable onPress={onPress} style={styles.row} testID={testID}>
      <Picture name={icon} size={30} tint={COLORS.softGray} />
      <Typography style={styles.label}>{label}</Typography>
      <Picture name="icArrowRightPrimary/ic_arrow_right_blue" size={22} />
    </Touchable>
  );
}

/**
 * The list draws the top line and the rows their bottom lines, so four rows get five hairlines and
 * none is doubled. The label takes the spare width and thereby keeps the arrows aligned at the
 * right.
 */
const styles = StyleSheet.create({
  list: {
    marginHorizontal: SPACINGS.c20,
    marginBottom: SPACINGS.c10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.separatorGray,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c12,
    paddingVertical: SPACINGS.c15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.separatorGray,
  },
  label: { flex: 1 },
});
