const dateLocale = (locale: string) => (locale === 'en' ? 'en-GB' : locale);

/** Turns YYYYMMDD into the locale's way to write that day. Anything else is shown as it is. */
export function parseMrzDate(date: string, locale: string) {
  const day = new Date(date.replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3T00:00:00Z'));
  if (!/^\d{8}$/.test(date) || Number.isNaN(day.getTime())) return date;
  return day.toLocaleDateString(dateLocale(locale), {
    day: 'numeric',
    month: 'short',
    year: 'numeric',
    timeZone: 'UTC',
  });
}

export const formatMoment = (time: number, locale: string) =>
  new Date(time).toLocaleString(dateLocale(locale), {
    day: 'numeric',
    month: 'short',
    year: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
  });
