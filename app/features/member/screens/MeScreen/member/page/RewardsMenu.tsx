/*
 * Shows the row of four shortcuts below the profile. A fixed table drives it: an entry names its
 * picture, its text key, its handler and its test ID, and the handler is looked up by that name in
 * the actions passed in. Adding a shortcut thus takes a table entry and a handler of the same
 * name.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import type { MemberActions } from '../useMemberActions';

const IDS = TEST_IDS.mePage.postLoginPage.RewardsMenu;

/**
 * The const assertion keeps the strings as literal types, so a handler name that MemberActions
 * lacks fails to compile. The handler name also serves as the React key and must not occur twice.
 */
const MENU_ITEMS = [
  ['icUsefulEarnPoints/icUsefulEarnPoints', 'me_page_earn_point', 'onEarnPointsPress', IDS.EARN_POINT_BUTTON],
  ['icUsefulRedeem/icUsefulRedeem', 'me_page_redeem', 'onRedeemPress', IDS.REDEEM_BUTTON],
  ['icUsefulMyRewards/icUsefulMyRewards', 'me_page_my_rewards', 'onMyRewardsPress', IDS.MY_REWARDS_BUTTON],
  ['icUsefulPrivileges/icUsefulPrivileges', 'me_page_privilege', 'onPrivilagePress', IDS.PRIVILEGE_BUTTON],
] as const;

export function RewardsMenu({ actions }: { actions: MemberActions }) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.menu}>
      {MENU_ITEMS.map(([picture, label, action, testID]) => (
        <Touchable key={action} onPress={actions[action]} style={styles.item} testID={testID}>
          <Picture name={picture} size={40} />
          <Typography variant="small1Bold" style={styles.label}>
            {t(label)}
          </Typography>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Equal flex gives the four items a quarter of the inner width each, however long their labels
 * are.
 */
const styles = StyleSheet.create({
  menu: { flexDirection: 'row', paddingHorizontal: SPACINGS.c08, paddingVertical: SPACINGS.c20 },
  item: { flex: 1, alignItems: 'center', gap: SPACINGS.c05 },
  label: { textAlign: 'center' },
});
