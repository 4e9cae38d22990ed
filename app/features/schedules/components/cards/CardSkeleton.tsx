/*
 * Draws grey blocks in the places where a loaded card has its texts. It uses the same `cardStyles`
 * as the real rows, so a change to those moves both together.
 */
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { SkeletonPlaceholder } from '@tarvo/ui/molecules/SkeletonPlaceholder';
import { View } from 'react-native';
import { cardStyles } from './cardStyles';

export function CardSkeleton({ type }: { type: TransportType }) {
  // The blocks follow the type as the real rows do: a coach has no block for code shares, and only
  // a flight has one for the status. All of it is hidden from screen readers.
  return (
    <View aria-hidden style={cardStyles.content}>
      <SkeletonPlaceholder width={60} height={15} />
      <View
        style={[cardStyles.row, cardStyles.ruledRow, type === 'ship' && { justifyContent: 'flex-start' }]}
      >
        <View style={type === 'flight' ? cardStyles.stacked : cardStyles.beside}>
          <SkeletonPlaceholder width={24} height={24} />
          <SkeletonPlaceholder width={70} height={13} />
        </View>
        {type !== 'coach' && <SkeletonPlaceholder width={120} height={13} />}
      </View>
      <View style={cardStyles.row}>
        <SkeletonPlaceholder width={150} height={18} />
        <SkeletonPlaceholder width={60} height={14} />
      </View>
      <View style={cardStyles.row}>
        <SkeletonPlaceholder width={50} height={14} />
        {type === 'flight' && <SkeletonPlaceholder width={80} height={12} />}
      </View>
    </View>
  );
}
