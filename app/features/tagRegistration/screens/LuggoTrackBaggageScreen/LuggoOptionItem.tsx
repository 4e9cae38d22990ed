/*
 * Shows one tag as a checkbox card and tells the owner whether it can be chosen. LuggoOptionItem
 * works out that state from the tag, the maintenance flag and the airport, and passes the same
 * three to StatusLine, which puts the reason into words. A failed link is no obstacle but a label
 * inviting another try.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { isTagLinked } from '@tarvo/core/domains/tags/linkStatus';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { ShadowCard } from '@tarvo/ui/atoms/ShadowCard';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { LuggoItemActionButton } from '../../../tags/components/LuggoItemActionButton';
import { LuggoItemImage } from '../../../tags/components/LuggoItemImage/LuggoItemImage';

/**
 * Shared by the card and its status line, so that both judge from the same values.
 */
interface TagState {
  luggo: LuggoTag;
  isMaintenanceEnabled: boolean;
  /** The chosen airport reads this model. */
  isAllowedHere: boolean;
}

interface LuggoOptionItemProps extends TagState {
  index: number;
  checked: boolean;
  disabled: boolean;
  onPress(tag: LuggoTag): void;
  /**
   * Called after mounting too, not only on a later change.
   */
  onEnabledStatusChange(tag: LuggoTag, isEnabled: boolean): void;
}

export function LuggoOptionItem({
  index,
  checked,
  disabled,
  onPress,
  onEnabledStatusChange,
  ...state
}: LuggoOptionItemProps) {
  const { luggo } = state;
  // One obstacle is enough to switch the card off. The disabled prop is the only one of the four
  // without a line in StatusLine, so such a card can be greyed out with no reason given.
  const isOn = !disabled && !isTagLinked(luggo) && !state.isMaintenanceEnabled && state.isAllowedHere;

  // As an effect event it calls the latest callback without being a dependency, so an owner that
  // passes a new function on each render does not set off new reports.
  const report = useEffectEvent(onEnabledStatusChange);
  // Tags are compared by identity: a reloaded list with new objects reports each tag again, even
  // if nothing about it has changed.
  useEffect(() => report(luggo, isOn), [luggo, isOn]);

  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      disabled={!isOn}
      activeOpacity={0.6}
      onPress={() => onPress(luggo)}
      testID={`${TEST_IDS.LuggoTrackMyBaggagePage.luggoTrackBaggageScreen.LUGGO_OPTION_ITEM}_${index}`}
    >
      <ShadowCard style={[styles.card, checked && styles.checked]}>
        <LuggoItemImage luggo={luggo} hasCircleBatteryStatus={false} />
        <View style={styles.texts}>
          <Typography variant="button2">{luggo.name}</Typography>
          <StatusLine {...state} />
        </View>
        {isOn && (
          <Picture
            name={checked ? 'icRadioSelected/icRadioSelected' : 'icRadioUnselected/icRadioUnselected'}
            size={15}
          />
        )}
        {!isOn && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
      </ShadowCard>
    </Touchable>
  );
}

/**
 * The first reason that applies is the only one shown: a linked tag under maintenance says only
 * that it has to be unlinked. These checks mirror isOn above, so a new obstacle there needs a line
 * here as well.
 */
function StatusLine({ luggo, isMaintenanceEnabled, isAllowedHere }: TagState) {
  const { t } = useSprintfTranslation();
  const reason = (key: TranslationKey) => (
    <Typography variant="luggoItemViewDisabled" style={styles.reason}>
      {t(key)}
    </Typography>
  );

  if (isTagLinked(luggo)) return reason('luggo_link_flight_select_luggo_unlink_title');
  if (isMaintenanceEnabled) {
    return (
      <View style={styles.maintenance}>
        <Picture name="LuggoPro/ic_luggopro_pair_button/ic_lgp_pair_button" size={14} />
        {reason('luggo_link_flight_select_luggo_maintenance')}
      </View>
    );
  }
  if (!isAllowedHere) return reason('luggo_link_flight_select_luggo_not_supported');
  // Reached only when none of the reasons above applies. A tag without a linked flight has no
  // status and shows nothing.
  if (luggo.linkedFlight?.linkStatus !== 'ASSOCIATION_FAILED') return null;
  // Only a label here: a press belongs to the card.
  return (
    <LuggoItemActionButton
      role="none"
      tabIndex={-1}
      text={t('luggo_flight_card_link_failed')}
      textColor="red"
      leftIcon="icTag/icTag"
      rightIcon="red_retry/red_retry"
      style={styles.inert}
    />
  );
}

/**
 * The card has its border from the start, in a transparent colour, so checking it changes the
 * colour without moving the content. The veil repeats the radius of 8 to fit the corners, and the
 * inert style lets a press on the label through to the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c16,
    padding: SPACINGS.c12,
    paddingHorizontal: SPACINGS.c16,
    borderRadius: 8,
    borderWidth: 1.5,
    borderColor: COLORS.transparent,
  },
  checked: { borderColor: COLORS.darkBlue },
  texts: { flex: 1, gap: SPACINGS.c04 },
  veil: { borderRadius: 8, backgroundColor: COLORS.lightGray05 },
  reason: { flexShrink: 1, color: COLORS.softBlack },
  maintenance: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c04 },
  inert: { pointerEvents: 'none' },
});
