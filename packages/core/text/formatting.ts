/**
 * Fills up with zeros on the left: 7 at width 2 gives "07", while 123 stays "123".
 */
export const padZeros = (value: number | string, width: number) => String(value).padStart(width, '0');
