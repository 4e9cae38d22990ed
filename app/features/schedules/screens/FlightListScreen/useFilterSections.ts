/*
 * Builds the filter sections in two steps that meet in a shared atom. The first effect creates the
 * full sections from the airport and airline data, the language and the status switches, and
 * stores them. The second reads them back, removes what the switches turn off and stores the
 * result in a separate atom. Because the full set is kept, a section or item can come back when a
 * switch changes.
 */
import type { Switches } from '@tarvo/api/records';
import { afterInteractions } from '@tarvo/core/device/afterInteractions';
import { airlineMetaAtom, airportMetaAtom } from '@tarvo/core/domains/flights/metaAtoms';
import type { FlightFilterKey } from '@tarvo/core/domains/schedules/filterSections';
import { createFlightFilterSections } from '@tarvo/core/domains/schedules/flights/filter/createFlightFilterSections';
import {
  isFlightFilterOperationalStatusItemEnabled,
  isFlightFilterStatusItemEnabled,
} from '@tarvo/core/domains/schedules/flights/filter/filterItems';
import {
  enabledFlightFilterSectionsAtom,
  flightListFilterAtom,
} from '@tarvo/core/domains/schedules/flights/filter/sectionAtoms';
import { translate } from '@tarvo/core/language/engine';
import { ensureTranslationLanguagesLoaded } from '@tarvo/core/language/ensureTranslationLanguagesLoaded';
import type { LanguageCode } from '@tarvo/core/language/languages';
import { replacePlaceholders } from '@tarvo/core/language/replacePlaceholders';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { type Translate, useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';

/**
 * Each field is undefined until its config has been loaded, so the code below has to work without
 * any of them.
 */
export interface FilterConfigs {
  flightStatusConfig?: Switches;
  operationalStatusConfig?: Switches;
  displayConfig?: Switches;
}

/**
 * Takes the language first and returns a translate function bound to it, so the section builder
 * can ask for a text in a language other than the current one.
 */
const lookUpIn =
  (language: LanguageCode): Translate =>
  (key, ...values) =>
    replacePlaceholders(translate(key, language), ...values);

/** Items are found by their names in every language. This is absent until the other languages' texts are in. */
function useFixedTranslations() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    void ensureTranslationLanguagesLoaded().then(() => setReady(true));
  }, []);
  // Returns the same module-level function every time once ready, so the effect that depends on it
  // runs one extra time for this change and not on each render.
  return isReady ? lookUpIn : undefined;
}

/** Keeps the sections that the filter screen and the search chips read. */
export function useFilterSections({
  flightStatusConfig,
  operationalStatusConfig,
  displayConfig,
}: FilterConfigs) {
  const { t } = useSprintfTranslation();
  const lang = useBackendLanguage();
  const airportMeta = useAtomValue(airportMetaAtom);
  const airlineMeta = useAtomValue(airlineMetaAtom);
  const getFixedTranslation = useFixedTranslations();
  const [sections, setSections] = useAtom(flightListFilterAtom);
  const setEnabledSections = useSetAtom(enabledFlightFilterSectionsAtom);

  useEffect(() => {
    const sources = { lang, airportMeta, airlineMeta, flightStatusConfig, operationalStatusConfig };
    // The build is put off until interactions are over, so that it does not compete with them.
    // What afterInteractions returns becomes the cleanup of the effect, which React calls before
    // the next run and on unmount.
    return afterInteractions(() =>
      setSections(createFlightFilterSections({ ...sources, translate: t, getFixedTranslation })),
    );
  }, [
    t,
    lang,
    airportMeta,
    airlineMeta,
    flightStatusConfig,
    operationalStatusConfig,
    getFixedTranslation,
    setSections,
  ]);

  useEffect(() => {
    // Only the two status sections have switches for single items. Items of every other section
    // pass.
    function isEnabled(filterKey: FlightFilterKey, code: string) {
      if (filterKey === 'status') return isFlightFilterStatusItemEnabled(code, flightStatusConfig);
      return (
        filterKey !== 'operationalStatus' ||
        isFlightFilterOperationalStatusItemEnabled(code, operationalStatusConfig)
      );
    }
    // Only an explicit false hides a section, so a missing config or key leaves it visible. With {
    // status: false } the status section goes and the rest stay. A section whose items are all
    // switched off remains, with an empty list.
    setEnabledSections(
      sections
        .filter(({ filterKey }) => displayConfig?.[filterKey] !== false)
        .map((section) => ({
          ...section,
          items: section.items.filter(({ code }) => isEnabled(section.filterKey, code)),
        })),
    );
  }, [sections, displayConfig, flightStatusConfig, operationalStatusConfig, setEnabledSections]);
}
