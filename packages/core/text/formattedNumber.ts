export function getFormattedNumber(value: number | null, locale = 'en-US') {
  return new Intl.NumberFormat(locale).format(value ?? 0);
}

/** Only a missing number is a dash: the backend's null stands for zero. */
export function getFormattedNumberWithDash(value?: number | null, locale?: string) {
  return value === undefined ? '-' : getFormattedNumber(value, locale);
}
