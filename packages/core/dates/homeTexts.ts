import { type DateInput, inDeviceZone, inHomeZone } from './zones';

const formatAtHome = (instant: DateInput, pattern: string) =>
  inHomeZone(inDeviceZone(instant)).format(pattern);

export const getQvxToday = () => inHomeZone().format('YYYY-MM-DD');

export const getCurrentTimestamp = () => inHomeZone().format('HH:mm');

/** For a format by name and language, see `formatDate` of `namedFormats`. */
export const formatDate = (instant: DateInput) => formatAtHome(instant, 'YYYY-MM-DD');

export const formatToMoment = (instant: DateInput) => formatAtHome(instant, 'YYYY-MM-DDTHH:mm');

/** Takes a day as "YYYY-MM-DD". */
export const compactDay = (day: string) => day.replaceAll('-', '');

export const formatDateToCompactDate = (instant: DateInput) => formatAtHome(instant, 'YYYYMMDD');

export const formatDateToCompactDateWithTime = (instant: DateInput) => formatAtHome(instant, 'YYYYMMDDHHmm');

/** The full hour: 15:42 gives "15:00". */
export const formatTime = (instant: DateInput) => formatAtHome(instant, 'HH:[00]');
