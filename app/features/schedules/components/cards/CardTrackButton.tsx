/*
 * Draws the button that tracks or untracks a flight, with icon and label looked up by its status.
 * The press goes to the card's handler, and the status comes back in as a prop, so the button
 * keeps no state.
 */
import { TrackButtonStatus } from '@tarvo/core/domains/flights/trackButton';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { LIST_CARD_PADDING_TOP } from '../listMeasures';
import type { TransportListCardProps } from './cardProps';

/**
 * Also the minimum height of the card's type row, which the button lies beside.
 */
export const TRACK_BUTTON_SIZE = 28;

/**
 * Needs an entry for each status, since the lookup below has no fallback. The disabled button
 * keeps the label for tracking and differs by its icon.
 */
const TRACK_BUTTONS = {
  [TrackButtonStatus.UnBookmarked]: {
    icon: 'icTackButtonNormal/icTackButtonNormal',
    label: 'flight_list_item_track',
  },
  [TrackButtonStatus.Bookmarked]: {
    icon: 'icTackButtonSelected/icTackButtonSelected',
    label: 'flight_list_item_untrack',
  },
  [TrackButtonStatus.Disabled]: {
    icon: 'icTackButtonNotAllow/icNotAllowTackButton',
    label: 'flight_list_item_track',
  },
} as const;

/** Lies over the card's corner. Inside the card's own button, a screen reader could not reach it. */
export function CardTrackButton({
  operatingNumber,
  trackButtonStatus,
  onTrackButtonPress,
}: TransportListCardProps) {
  const { t } = useSprintfTranslation();
  // Undefined means that the card has no button; the check names it exactly, so a status with a
  // falsy value would still get one.
  if (trackButtonStatus === undefined) return null;
  const { icon, label } = TRACK_BUTTONS[trackButtonStatus];

  // The arrow function keeps the press event from the handler, and makes a press without a handler
  // do nothing.
  return (
    <IconButton
      source={icon}
      size={TRACK_BUTTON_SIZE}
      activeOpacity={0.7}
      aria-label={t(label, operatingNumber ?? '')}
      disabled={trackButtonStatus === TrackButtonStatus.Disabled}
      onPress={() => onTrackButtonPress?.()}
      style={styles.corner}
    />
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: LIST_CARD_PADDING_TOP, right: SPACINGS.c10 },
});
