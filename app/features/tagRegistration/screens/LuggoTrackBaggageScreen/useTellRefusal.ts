/*
 * Turns a failed batch link into a message for the user and tells the caller whether part of it
 * went through. A complete failure gets the general message, a partial one names both groups.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { BatchRefusal } from '@tarvo/core/domains/tags/linkMutations';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { partition } from 'es-toolkit';
import { useTellOutcome } from '../../hooks/useTellOutcome';
import { linkedMessage, namesOf } from './linkedMessage';

/** Says which tags were not linked. Gives whether any was. */
export function useTellRefusal() {
  const { t } = useSprintfTranslation();
  const { tellFailure, explainFailure } = useTellOutcome();

  return (error: unknown, tags: LuggoTag[], flightNumber?: string) => {
    // With tags a, b and c and b refused, a and c count as linked. An error of another kind names
    // no tags, so all count as refused and the result is false.
    const refusedIds = error instanceof BatchRefusal ? error.refusedIds : tags.map(({ id }) => id);
    const [refused, linked] = partition(tags, ({ id }) => refusedIds.includes(id));
    if (linked.length === 0) {
      tellFailure();
      return false;
    }
    explainFailure(
      t('luggo_flight_card_link_failed'),
      `${t('luggo_link_flight_refused_message', namesOf(refused))}\n\n${linkedMessage(t, linked, flightNumber)}`,
    );
    return true;
  };
}
