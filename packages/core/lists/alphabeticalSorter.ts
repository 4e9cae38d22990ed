// One collator serves every comparison: on Android `localeCompare` builds one each time.

/** Ignores case and accents. */
export const alphabeticalSorter = new Intl.Collator('en-US', { sensitivity: 'base' }).compare;

/** In the order of the phone's own language. */
export const compareTexts = new Intl.Collator().compare;
