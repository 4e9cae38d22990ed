import { roundToNearestMin } from '@tarvo/core/dates/arithmetic';
import { formatDisplayDateTime } from '@tarvo/core/dates/deviceTexts';
import { inDeviceZone } from '@tarvo/core/dates/zones';
import { isIOS } from '@tarvo/core/device/platform';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logError } from '@tarvo/core/logging/crashLog';
import { DateTimeSpinner, dateTimeDialogs } from '@tarvo/platform/dateTimePicker';
import type { PickerRequest } from '@tarvo/platform/dateTimePicker/types';
import { ExpandableView } from '@tarvo/ui/atoms/ExpandableView';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

export interface DateTimePickerProps extends PickerRequest {
  minuteInterval: number;
  /** iOS: whether the spinner is open. */
  isExpanded?: boolean;
  onToggle?(isExpanded: boolean): void;
  onDateChange(date: Date): void;
  expandTestID?: string;
  dateTimeTestID?: string;
  iosAnimationDuration?: number;
}

async function pickInDialogs(request: PickerRequest) {
  const day = await dateTimeDialogs.pickDate(request);
  const time = day && (await dateTimeDialogs.pickTime({ ...request, value: day }));
  return time && inDeviceZone(day).hour(time.getHours()).minute(time.getMinutes()).toDate();
}

/** Always shows `value`: the screen decides which of the picked dates it accepts. */
export function DateTimePicker({
  isExpanded = false,
  onToggle,
  onDateChange,
  expandTestID,
  dateTimeTestID,
  iosAnimationDuration = 200,
  ...request
}: DateTimePickerProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const hasSpinner = isIOS();
  const handOut = (date?: Date) => date && onDateChange(roundToNearestMin(date, request.minuteInterval));

  return (
    <View>
      <Touchable
        aria-expanded={hasSpinner ? isExpanded : undefined}
        onPress={() =>
          hasSpinner ? onToggle?.(!isExpanded) : void pickInDialogs(request).then(handOut).catch(logError)
        }
        style={styles.field}
        testID={expandTestID}
      >
        <Typography variant={hasSpinner && isExpanded ? 'header5Blue' : 'header5'}>
          {formatDisplayDateTime(request.value, language)}
        </Typography>
      </Touchable>
      {hasSpinner && (
        <ExpandableView isExpanded={isExpanded} animationDuration={iosAnimationDuration}>
          <DateTimeSpinner
            {...request}
            locale={language}
            label={t('parking_date_time_picker_label')}
            onChange={handOut}
            testID={dateTimeTestID}
          />
        </ExpandableView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { padding: SPACINGS.c20, borderRadius: 8, backgroundColor: COLORS.white },
});
