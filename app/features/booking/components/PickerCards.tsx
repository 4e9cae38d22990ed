/*
 * Draws up to two titled date pickers that share one open side as their state. Since a single
 * value names the open one, both can never be open together.
 */
import { TitleShadowView } from '@tarvo/ui/molecules/TitleShadowView';
import { useState } from 'react';
import { DateTimePicker, type DateTimePickerProps } from './DateTimePicker';

type Side = 'entry' | 'exit';
type PickerCard = Omit<DateTimePickerProps, 'minuteInterval'> & { title: string };

/**
 * Either end may be left out or be false, and its card is then not drawn.
 */
interface PickerCardsProps extends Partial<Record<Side, PickerCard | false>> {
  color: string;
  minuteInterval: number;
}

/** A card for each end of a stay that is given. Opening one picker closes the other. */
export function PickerCards({ color, minuteInterval, entry, exit }: PickerCardsProps) {
  // The entry picker starts open. Where only the exit is given, its picker starts closed.
  const [openSide, setOpenSide] = useState<Side | undefined>('entry');

  const cardOf = (side: Side, { title, ...picker }: PickerCard) => (
    <TitleShadowView title={title} titleBackgroundColor={color}>
      <DateTimePicker
        {...picker}
        minuteInterval={minuteInterval}
        isExpanded={openSide === side}
        onToggle={(isExpanded) => setOpenSide(isExpanded ? side : undefined)}
      />
    </TitleShadowView>
  );

  return (
    <>
      {entry && cardOf('entry', entry)}
      {exit && cardOf('exit', exit)}
    </>
  );
}
