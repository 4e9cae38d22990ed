import { useIsTerminal2Enabled } from '@tarvo/core/config/useIsTerminal2Enabled';
import { TrackButtonStatus } from '@tarvo/core/flights/trackButton';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { TerminalChip } from '@tarvo/ui/atoms/TerminalChip';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { View } from 'react-native';
import { TEXT_KEY_PREFIXES } from '../textKeyPrefixes';
import type { TransportListCardProps } from './cardProps';
import { cardStyles } from './cardStyles';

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

export function CardTypeRow(props: TransportListCardProps) {
  const { type, item, arrival, operatingNumber, trackButtonStatus, onTrackButtonPress } = props;
  const { t } = useSprintfTranslation();
  const isTerminal2Enabled = useIsTerminal2Enabled();
  const terminal = item && 'terminal' in item ? item.terminal : null;

  return (
    <View style={cardStyles.row}>
      <View style={cardStyles.beside}>
        <Typography variant="chips1" testID={TEST_IDS.transportListViewPage.transportCard.TYPE_LABEL}>
          {t(`${TEXT_KEY_PREFIXES[type]}_list_item_${arrival ? 'arrival' : 'departure'}`).toUpperCase()}
        </Typography>
        {terminal && isTerminal2Enabled ? <TerminalChip terminalId={`T${terminal}`} /> : null}
      </View>
      {type === 'flight' && trackButtonStatus !== undefined && (
        <IconButton
          source={TRACK_BUTTONS[trackButtonStatus].icon}
          size={28}
          activeOpacity={0.7}
          aria-label={t(TRACK_BUTTONS[trackButtonStatus].label, operatingNumber ?? '')}
          disabled={trackButtonStatus === TrackButtonStatus.Disabled}
          onPress={() => onTrackButtonPress?.()}
        />
      )}
    </View>
  );
}
