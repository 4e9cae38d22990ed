/*
 * Draws one option of the filter list as a checkbox row, with a logo slot or a terminal chip
 * before the label if asked for. The row keeps no selection of its own: it is told whether it is
 * ticked and reports a press through `onToggle`.
 */
import type { FilterListItem } from '@tarvo/core/domains/schedules/filterSections';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { StyleSheet, View } from 'react-native';
import { ImageWithFallback } from '../../atoms/ImageWithFallback';
import { TerminalChip } from '../../atoms/TerminalChip';
import { memo } from '../../memo';
import { CheckboxRow } from '../../molecules/CheckboxRow';

interface FilterListRowProps {
  item: FilterListItem;
  isSelected: boolean;
  isAllOption: boolean;
  hasLeftIcon?: boolean;
  isTerminal?: boolean;
  /**
   * Receives the item's code, so one function can serve the whole list.
   */
  onToggle(code: string): void;
}

/** Takes its room without a logo too, so that the labels line up. */
function IconSlot({ icon }: { icon?: string }) {
  return (
    <View style={styles.slot}>
      {Boolean(icon) && (
        <ImageWithFallback
          source={{ uri: normalizeImageURL(icon) }}
          width={25}
          height={20}
          resizeMode="contain"
          isShowFallback={false}
          isShowLoading={false}
        />
      )}
    </View>
  );
}

export const FilterListRow = memo(function FilterListRow({
  item,
  isSelected,
  isAllOption,
  hasLeftIcon,
  isTerminal,
  onToggle,
}: FilterListRowProps) {
  // The "all" row stands for no single airport or terminal, so it gets neither logo nor chip, and
  // no empty slot either.
  const leading = !isAllOption && (
    <>
      {hasLeftIcon && <IconSlot icon={item.icon} />}
      {isTerminal && <TerminalChip terminalId={item.code} />}
    </>
  );
  return (
    <CheckboxRow
      label={item.label}
      value={isSelected}
      leading={leading}
      onPress={() => onToggle(item.code)}
    />
  );
});

/**
 * Has to match the width given to the image in `IconSlot`.
 */
const styles = StyleSheet.create({ slot: { width: 25 } });
