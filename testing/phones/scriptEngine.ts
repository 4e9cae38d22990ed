declare const nodeGlobals: Partial<typeof globalThis>;

// What the phones' script engine lacks.
for (const name of ['PluralRules', 'Segmenter', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Locale'])
  Reflect.deleteProperty(Intl, name);

// On a phone these are Expo's own.
delete nodeGlobals.URL;
delete nodeGlobals.URLSearchParams;
