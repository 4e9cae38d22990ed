/*
 * Shows the chosen time range in a section that opens to a slider. The range arrives as strings,
 * is turned into minutes for the label and the slider, and goes back to the parent as strings.
 * Only whether the section is open is kept here, so a new key closes it.
 */
import { TIME_MAX_MINUTES, toMinuteRange, toTimeLabel } from '@tarvo/core/domains/schedules/timeOfDay';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { CollapsibleSection } from '@tarvo/ui/molecules/CollapsibleSection/CollapsibleSection';
import { TimeSlider } from '@tarvo/ui/organisms/TimeSlider/TimeSlider';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

interface TimeRangeSectionProps {
  title: string;
  timeRange: string[];
  onChange(timeRange: string[]): void;
}

export function TimeRangeSection({ title, timeRange, onChange }: TimeRangeSectionProps) {
  const { t } = useSprintfTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  // The end may lie before the start. A range from 1320 to 120 keeps both times in the title,
  // while the slider gets TIME_MAX_MINUTES as its end; the stored range changes only once
  // onRangeChange reports one.
  const { start, end } = toMinuteRange(timeRange);

  return (
    <CollapsibleSection
      title={title}
      value={`${toTimeLabel(start)}-${toTimeLabel(end)}`}
      isValueBesideTitle
      isExpanded={isExpanded}
      onToggle={setIsExpanded}
      hasUnderChildrenSeparator={isExpanded}
      underChildrenSeparatorStyle={styles.separator}
    >
      <TimeSlider
        initialStartMinutes={start}
        // The slider cannot cross midnight, and would show the rest of the day instead.
        initialEndMinutes={end < start ? TIME_MAX_MINUTES : end}
        headerText={t('time_slider_actual_time')}
        onRangeChange={(from, to) => onChange([String(from), String(to)])}
      />
    </CollapsibleSection>
  );
}

const styles = StyleSheet.create({ separator: { height: 2 * StyleSheet.hairlineWidth } });
