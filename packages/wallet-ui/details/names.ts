/**
 * Joins a name's parts for display, or masks each word: 'DOE JANE' becomes 'D•• J•••'.
 */
export const MISSING = '-';

export const getFullName = (familyName = '', givenName = '') =>
  `${familyName} ${givenName}`.trim() || MISSING;

export const getMaskedName = (fullName: string) =>
  fullName
    .split(' ')
    .filter(Boolean)
    .map((word) => word.charAt(0).padEnd(word.length, '•'))
    .join(' ');
