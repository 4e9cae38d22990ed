import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { getResolvedLanguage } from '../language/engine';
import { dateLocaleOf } from './locales';
import { MINUTE_MS } from './units';

dayjs.extend(relativeTime);

/** In rough words of the current language, such as "2 hours". */
export const formatDuration = (minutes: number) =>
  dayjs(minutes * MINUTE_MS)
    .locale(dateLocaleOf(getResolvedLanguage()))
    .from(0, true);
