/*
 * Gathers the dates from which the tag terms hold and, on `save`, stores them as the accepted
 * ones. Both hooks use the same map from term id to date, so what is saved is the version that was
 * loaded at the last render.
 */
import { parseStringToDate } from '../../dates/parsing';
import { TNC_IDS } from '../content/ids/terms';
import { useMetaContentfulTncQuery } from '../content/queries/terms';
import { saveAcceptedTncDate } from '../content/terms/acceptedTncDates';

/** The day from which each of the three tag terms holds; nothing while its record is not loaded. */
export function useLuggoTncVersions() {
  const [luggo] = useMetaContentfulTncQuery(TNC_IDS.LUGGO_TERMS_AND_CONDITIONS);
  const [useOf] = useMetaContentfulTncQuery(TNC_IDS.LUGGO_USAGE);
  const [pics] = useMetaContentfulTncQuery(TNC_IDS.LUGGO_PICS);
  return {
    [TNC_IDS.LUGGO_TERMS_AND_CONDITIONS]: luggo?.activeSince,
    [TNC_IDS.LUGGO_USAGE]: useOf?.activeSince,
    [TNC_IDS.LUGGO_PICS]: pics?.activeSince,
  };
}

export function useSaveAcceptedLuggoTncDates() {
  const versions = useLuggoTncVersions();

  function save() {
    for (const [id, activeSince] of Object.entries(versions)) {
      // The date is undefined while a term's record is not loaded; that term is passed over and
      // the others are still saved.
      if (typeof activeSince !== 'string') continue;
      const date = parseStringToDate(activeSince);
      if (!date) return;
      saveAcceptedTncDate(id, date);
    }
  }

  return [save] as const;
}
