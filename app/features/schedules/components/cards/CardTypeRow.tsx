/*
 * Shows the card's top line: the word for arrival or departure in capitals, and a chip for the
 * terminal where there is one and the terminal setting is on.
 */
import { useIsTerminal2Enabled } from '@tarvo/core/domains/content/config/useIsTerminal2Enabled';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { TerminalChip } from '@tarvo/ui/atoms/TerminalChip';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { View } from 'react-native';
import { TEXT_KEY_PREFIXES } from '../textKeyPrefixes';
import { TRACK_BUTTON_SIZE } from './CardTrackButton';
import type { TransportListCardProps } from './cardProps';
import { cardStyles } from './cardStyles';

export function CardTypeRow({ type, item, arrival, trackButtonStatus }: TransportListCardProps) {
  const { t } = useSprintfTranslation();
  const isTerminal2Enabled = useIsTerminal2Enabled();
  // Not each kind of item has a `terminal` field, so it is looked for before it is read; without
  // an item there is no chip.
  const terminal = item && 'terminal' in item ? item.terminal : null;

  // A card with a track button keeps this row at least as tall as the button. Terminal 2 gives the
  // chip `T2`.
  return (
    <View style={[cardStyles.beside, trackButtonStatus !== undefined && { minHeight: TRACK_BUTTON_SIZE }]}>
      <Typography variant="chips1" testID={TEST_IDS.transportListViewPage.transportCard.TYPE_LABEL}>
        {t(`${TEXT_KEY_PREFIXES[type]}_list_item_${arrival ? 'arrival' : 'departure'}`).toUpperCase()}
      </Typography>
      {terminal && isTerminal2Enabled ? <TerminalChip terminalId={`T${terminal}`} /> : null}
    </View>
  );
}
