/*
 * Shows the baggage arrival block: a heading, two tabs for current and past records, and the
 * history list beneath them. The chosen tab is local state that is passed down, while the history,
 * its loading and error flags and the reload function come from the detail object. Switching tabs
 * therefore picks another part of data already held and starts no request here.
 */
import { isTagLinked } from '@tarvo/core/domains/tags/linkStatus';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { LoadingContainer } from '@tarvo/ui/molecules/LoadingContainer';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TagDetail } from '../useTagDetail';
import { LuggoTrackingStatusSection } from './LuggoTrackingStatusSection';

/**
 * Order here is tab order on screen. Each label is a translation key and also the React key, so
 * labels must differ.
 */
const FILTERS = [
  { isCurrent: true, label: 'baggage_history_current_filter' },
  { isCurrent: false, label: 'baggage_history_past_filter' },
] as const;

export function ArrivalStatus({ detail, onFilterPress }: { detail: TagDetail; onFilterPress(): void }) {
  const { t } = useSprintfTranslation();
  const [isShowCurrentRecord, setIsShowCurrentRecord] = useState(true);
  const { tag } = detail;

  // Reports the tap before switching. Pressing the tab that is already selected is reported as
  // well, though the state stays the same.
  function select(isCurrent: boolean) {
    onFilterPress();
    setIsShowCurrentRecord(isCurrent);
  }

  // The loading container wraps just the list, so the tabs stay in place while history loads. The
  // linked flight id becomes an empty string when the tag is undefined, not linked, or linked
  // without a flight identifier.
  return (
    <View style={styles.block}>
      <Typography role="heading" variant="header3">
        {t('luggo_baggage_arrival_status_title')}
      </Typography>
      <View role="tablist" style={styles.filters}>
        {FILTERS.map(({ isCurrent, label }) => {
          // Both sides are booleans and the two filters hold opposite values, so exactly one tab
          // is selected at a time.
          const isSelected = isCurrent === isShowCurrentRecord;
          return (
            <Touchable
              key={label}
              role="tab"
              aria-selected={isSelected}
              hitSlop={SPACINGS.c06}
              onPress={() => select(isCurrent)}
              style={[styles.pill, isSelected && styles.selected]}
            >
              <Typography variant={isSelected ? 'small1DarkBlue' : 'small3mediumGray'}>{t(label)}</Typography>
            </Touchable>
          );
        })}
      </View>
      <LoadingContainer isLoading={detail.isHistoryLoading}>
        <LuggoTrackingStatusSection
          baggageHistoryData={detail.history}
          isError={detail.isHistoryError}
          isShowCurrentRecord={isShowCurrentRecord}
          currentLinkedFlightId={tag && isTagLinked(tag) ? (tag.linkedFlight?.flightIdentifier ?? '') : ''}
          currentFlightInfo={detail.linkedFlight}
          onRefresh={detail.reload}
        />
      </LoadingContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: SPACINGS.c16 },
  filters: { flexDirection: 'row', gap: SPACINGS.c10 },
  pill: {
    paddingHorizontal: SPACINGS.c16,
    paddingVertical: SPACINGS.c08,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: COLORS.separatorGray,
  },
  selected: { borderColor: COLORS.darkBlue, backgroundColor: COLORS.infoBackground },
});
