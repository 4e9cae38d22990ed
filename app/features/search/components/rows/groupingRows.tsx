/*
 * Draws the rows that structure the search list between its results: section headings, dividers,
 * day headings and the button that opens more of a section. They rely on SearchRow for their
 * height and vertical centring, and take their text from the row, apart from the translated
 * labels.
 */
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { isToday } from '@tarvo/core/dates/comparisons';
import { useClock } from '@tarvo/core/dates/useClock';
import { dayOfSeparator } from '@tarvo/core/domains/search/scheduleRows';
import { useRecentSearch } from '@tarvo/core/domains/search/useRecentSearch';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import type { RendererProps } from './rendererParts';

export function ViewMoreButton({ result, searchKeywords }: RendererProps) {
  const { t } = useSprintfTranslation();
  const { logButtonClick } = useTrackingHelper();
  const { addRecentSearch } = useRecentSearch();

  // Saves the typed text, since no single result was chosen, then runs the row's action and logs
  // the tap. A section named Dines is logged as USDinesViewMore.
  function viewMore() {
    addRecentSearch(searchKeywords);
    result.onPress?.();
    logButtonClick({ buttonName: `US${result.section}ViewMore`, firebase: { eventType: 'tap' } });
  }

  // The row is only 24 high, so hitSlop extends the touch area below it.
  return (
    <Touchable onPress={viewMore} hitSlop={{ bottom: SPACINGS.c12 }} style={styles.viewMore}>
      <Typography variant="button3" style={styles.viewMoreLabel}>
        {t('universal_search_view_more')}
      </Typography>
    </Touchable>
  );
}

export function SectionDivider() {
  return <Divider width={StyleSheet.hairlineWidth} />;
}

export function SectionHeader({ result: { type, display } }: RendererProps) {
  return (
    <Typography role="heading" variant={type === 'section-header' ? 'button2' : 'header5'} numberOfLines={1}>
      {display}
    </Typography>
  );
}

/**
 * The day is derived from the row itself; when it is today, the translated word for today and a
 * comma precede the row's own date text.
 */
export function DateSeparator({ result }: RendererProps) {
  const { t } = useSprintfTranslation();
  const isOfToday = useClock(() => isToday(dayOfSeparator(result)));
  return (
    <Typography variant="button3" numberOfLines={1} style={styles.date}>
      {isOfToday ? `${t('generic_today')}, ${result.display}` : result.display}
    </Typography>
  );
}

const styles = StyleSheet.create({
  viewMore: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  viewMoreLabel: { color: COLORS.blue },
  date: { color: COLORS.darkGray },
});
