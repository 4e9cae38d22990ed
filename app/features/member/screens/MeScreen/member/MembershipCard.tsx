/*
 * Draws the membership card: logos, the member's details, a QR code and the badge that adds the
 * card to the phone's wallet. The number that is shown, copied and encoded is one and the same
 * prop. The card keeps no state, so the progress of the pass comes from the caller, and a press on
 * the badge goes back to it.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logError } from '@tarvo/core/logging/crashLog';
import { clipboard } from '@tarvo/platform/clipboard';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { QrCode } from '@tarvo/ui/atoms/QrCode';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import Copy from 'lucide-react-native/icons/copy';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

/**
 * Used for the picture and for the box around it, so the card doesn't change height when the
 * spinner replaces the picture.
 */
const BADGE_HEIGHT = 44;

/**
 * The member's details are optional because the card may be drawn before they are known; until
 * then their labels stand over empty values.
 */
interface MembershipCardProps {
  memberName?: string;
  memberNumber?: string;
  memberTier?: string;
  /**
   * Disables the badge while true, so that a second press can't ask for another pass in the
   * meantime.
   */
  isPreparingPass: boolean;
  onAddToWalletButtonPress(): void;
}

export function MembershipCard({
  memberName,
  memberNumber,
  memberTier,
  isPreparingPass,
  onAddToWalletButtonPress,
}: MembershipCardProps) {
  const { t } = useSprintfTranslation();
  // The hook follows the window, so the card adapts to a rotation and keeps the same total space
  // beside it.
  const width = useWindowDimensions().width - SPACINGS.c60;
  // In the header the background picture comes first and fills it absolutely. The logos are thus
  // drawn over it, and they alone are spread to the two edges.
  return (
    <View style={[styles.card, { width }]}>
      <View style={styles.header}>
        <Picture
          name="memberCardBackground/memberCardBackground"
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <Picture name="logoSplash/logoSplash" width={100} height={50} />
        <Picture name="icTarvoRewardsLogo/icTarvoRewardsLogo" width={120} height={40} />
      </View>
      <View style={styles.row}>
        <MembershipInfoItem label={t('member_card_dialog_name')} value={memberName} style={styles.name} />
        <MembershipInfoItem
          label={t('member_card_dialog_member_tier')}
          value={memberTier}
          style={styles.tier}
        />
      </View>
      <View style={styles.row}>
        <MembershipInfoItem label={t('member_card_dialog_member_number')} value={memberNumber} isCopyable />
      </View>
      <View style={styles.code}>
        <QrCode value={memberNumber} size={110} />
      </View>
      <Touchable
        aria-label={t('member_add_to_wallet_label')}
        aria-busy={isPreparingPass}
        disabled={isPreparingPass}
        activeOpacity={0.8}
        onPress={onAddToWalletButtonPress}
        style={styles.badge}
      >
        {isPreparingPass ? (
          <LoadingSpinner color={COLORS.white} />
        ) : (
          <Picture name={isIOS() ? 'AddToWallet/iOS_en' : 'AddToWallet/Android_en'} height={BADGE_HEIGHT} />
        )}
      </Touchable>
    </View>
  );
}

interface MembershipInfoItemProps {
  label: string;
  value?: string;
  isCopyable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * An absent value becomes '', so both the text and the copy button have a string to work with. A
 * copy that fails is passed to logError, which keeps the rejected promise from going unhandled.
 */
function MembershipInfoItem({ label, value = '', isCopyable = false, style }: MembershipInfoItemProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={[styles.item, style]}>
      <Typography variant="small1Bold" style={styles.label}>
        {label}
      </Typography>
      <View style={styles.valueRow}>
        <Typography variant="small1" style={styles.value}>
          {value}
        </Typography>
        {isCopyable && (
          <Touchable
            aria-label={t('member_copy_number_label')}
            hitSlop={SPACINGS.c15}
            onPress={() => clipboard.copy(value).catch(logError)}
          >
            <Copy size={15} color={COLORS.white} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The hidden overflow clips the header's picture to the rounded corners. The name takes the free
 * width, so a long one wraps and doesn't push the tier out, and a value may shrink to leave room
 * for its copy icon. The white square of 140 around the code of 110 leaves 15 on each side, the
 * light border that a scanner needs on the dark card.
 */
const styles = StyleSheet.create({
  card: {
    gap: SPACINGS.c16,
    paddingBottom: SPACINGS.c20,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: COLORS.darkBlue,
    boxShadow: shadow(),
  },
  header: {
    height: 100,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACINGS.c20,
  },
  row: { flexDirection: 'row', gap: SPACINGS.c16, paddingHorizontal: SPACINGS.c20 },
  name: { flex: 1 },
  tier: { alignItems: 'flex-end' },
  item: { gap: SPACINGS.c04 },
  label: { color: COLORS.white80 },
  valueRow: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08 },
  value: { flexShrink: 1, color: COLORS.white },
  code: {
    width: 140,
    height: 140,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.white,
  },
  badge: { height: BADGE_HEIGHT, alignSelf: 'center' },
});
