/*
 * Shows an opening hours string, preceded by a coloured status where one can be worked out. The
 * time to judge by comes from the caller or from `useCurrentTime`, and `describeOpeningStatus`
 * turns it and the string into a status and its text. The status picks the colour, and the
 * untouched string follows it.
 */
import type { DateInput } from '@tarvo/core/dates/zones';
import {
  OPENING_HOURS_STATUS,
  type OpeningStatus,
} from '@tarvo/core/domains/content/openingHours/openingStatus';
import { describeOpeningStatus } from '@tarvo/core/domains/content/openingHours/statusTexts';
import { useCurrentTime } from '@tarvo/core/domains/content/openingHours/useCurrentTime';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { StyleProp, TextStyle } from 'react-native';
import { Typography } from '../atoms/Typography';
import { COLORS } from '../tokens/colors';

/**
 * Any status other than `CLOSED` gets green, so a status added later would be green too unless it
 * is handled here.
 */
export const getOpeningStatusColor = (status: OpeningStatus) =>
  status === OPENING_HOURS_STATUS.CLOSED ? COLORS.darkGray : COLORS.green;

interface OpeningHoursTextProps {
  openingHoursString?: string;
  /**
   * Takes the place of the current time when given; null and undefined both fall back to it.
   */
  currentDate?: DateInput;
  statusTextStyle?: StyleProp<TextStyle>;
  /** False leaves the colour of the status to `statusTextStyle`. */
  statusTextUseGeneralColor?: boolean;
  openingHoursTextStyle?: StyleProp<TextStyle>;
}

/** "Open now • 10:00 - 22:00". It is one text, so it wraps, and may stand inside another. */
export function OpeningHoursText({
  openingHoursString,
  currentDate,
  statusTextStyle,
  statusTextUseGeneralColor = true,
  openingHoursTextStyle,
}: OpeningHoursTextProps) {
  const { t } = useSprintfTranslation();
  const now = useCurrentTime();
  // A falsy result drops both the status and the bullet, leaving the bare string, or an empty text
  // if that is undefined.
  const opening = describeOpeningStatus(t, openingHoursString, currentDate ?? now);

  return (
    <Typography variant="body4" style={openingHoursTextStyle}>
      {opening && (
        <Typography
          variant="body4"
          style={[
            statusTextStyle,
            statusTextUseGeneralColor && { color: getOpeningStatusColor(opening.status) },
          ]}
        >
          {opening.statusText}
        </Typography>
      )}
      {opening ? ` • ${openingHoursString}` : openingHoursString}
    </Typography>
  );
}
