/** Ignores case and accents. One collator serves every comparison: `localeCompare` would build one each time. */
export const alphabeticalSorter = new Intl.Collator('en-US', { sensitivity: 'base' }).compare;
