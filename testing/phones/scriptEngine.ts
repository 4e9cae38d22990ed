declare const nodeGlobals: Partial<typeof globalThis>;

// What the phones' script engine lacks.
for (const name of ['PluralRules', 'Segmenter', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Locale'])
  Reflect.deleteProperty(Intl, name);
for (const name of ['toReversed', 'toSorted', 'toSpliced', 'with'])
  Reflect.deleteProperty(Array.prototype, name);
for (const type of [Object, Map]) Reflect.deleteProperty(type, 'groupBy');

const iteratorPrototype = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
for (const name of Object.getOwnPropertyNames(iteratorPrototype))
  Reflect.deleteProperty(iteratorPrototype, name);
Reflect.deleteProperty(globalThis, 'Iterator');

// On a phone these are Expo's own.
delete nodeGlobals.URL;
delete nodeGlobals.URLSearchParams;
