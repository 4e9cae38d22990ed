/*
 * Fills the list's place while a schedule loads, with either a flying plane or three skeleton
 * cards. The cards are the real list card in its skeleton form, so their look follows the
 * transport type.
 */
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { Animation } from '@tarvo/ui/atoms/Animation';
import { useLoadingRole } from '@tarvo/ui/hooks/useLoadingRole';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { range } from 'es-toolkit';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TransportListCard } from './cards/TransportListCard';
import { LIST_SIDE_MARGIN } from './listMeasures';

interface LoadingOverlayProps {
  type: TransportType;
  /**
   * Becomes the top padding, so that the content starts below the header that lies over the list.
   */
  headerHeight: number;
  /** Whether a flight list shows the flying plane instead of skeleton cards. */
  isShowLoading?: boolean;
}

/** The animation has empty sky above the plane. */
const ANIMATION_OVERLAP = 50;

export function LoadingOverlay({ type, headerHeight, isShowLoading = true }: LoadingOverlayProps) {
  const { width } = useWindowDimensions();
  const loadingRole = useLoadingRole();
  // Coaches and ferries get the cards whatever `isShowLoading` says; a flight list gets them only
  // when it is false.
  const isFlying = type === 'flight' && isShowLoading;

  return (
    <View {...loadingRole} style={[StyleSheet.absoluteFill, { paddingTop: headerHeight }]}>
      {isFlying ? (
        <Animation name="loading_flying_plane_white" size={width} style={{ marginTop: -ANIMATION_OVERLAP }} />
      ) : (
        <View style={{ marginHorizontal: LIST_SIDE_MARGIN, marginTop: SPACINGS.c16 }}>
          <SkeletonCards type={type} count={3} />
        </View>
      )}
    </View>
  );
}

/**
 * A count of 3 gives the positions 0, 1 and 2, which can serve as keys because the cards are alike
 * and never change places.
 */
export function SkeletonCards({ type, count }: { type: TransportType; count: number }) {
  return range(count).map((position) => <TransportListCard key={position} type={type} isSkeleton />);
}
