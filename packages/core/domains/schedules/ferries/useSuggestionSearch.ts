/*
 * Turns typed text into suggestions of ferry numbers, ports, agents and times. Numbers come from
 * the ferries of the store passed in, ports and agents from the reference tables in their stored
 * languages. Each match carries a priority, where 1 is best, and the index at which the text was
 * found. Names are displayed in the current language, whichever language matched.
 */
import type { FerryAgentMeta, FerryPortMeta, OperatingFerry } from '@tarvo/api/records';
import { useAtomValue } from 'jotai';
import { normalizeCode, numberKeyOf, placeInNumber } from '../../../text/codes';
import { normalizeString } from '../../../text/wordSearch';
import type { ScheduleStore } from '../../timetables/scheduleStore';
import {
  atStart,
  getTimeSuggestion,
  NO_MATCH,
  rankOnLadder,
  suggestAcrossLanguages,
  whole,
} from '../ranking';
import type { FlightSuggestion } from '../suggestions';
import { ferryAgentMetaAtom, ferryPortMetaAtom } from './ferryAtoms';
import { useFerryMetaUtil } from './useFerryMetaUtil';

export type FerrySuggestionSearch = ReturnType<typeof useSuggestionSearch>;

function findFerryNumbers(
  text: string,
  ferries: OperatingFerry[],
  getAgent: (code: string) => FerryAgentMeta | undefined,
) {
  // Keyed by number, so a number that several ferries carry is suggested once; a later match
  // overwrites the entry but keeps its place.
  const found = new Map<string, FlightSuggestion>();
  const query = numberKeyOf(text);

  function test(number: string | undefined, agent: string, priorityAtStart: number) {
    const queryMatchIndex = number ? placeInNumber(numberKeyOf(number), query) : NO_MATCH;
    if (!number || queryMatchIndex === NO_MATCH) return;
    // A ferry's own number gets 1 at the start and 3 further in, a code share 2 and 4, so a match
    // at the start ranks above one inside.
    const priority = queryMatchIndex === 0 ? priorityAtStart : priorityAtStart + 2;
    const logo = getAgent(agent)?.logo?.url;
    found.set(number, { id: number, type: 'ferry', display: number, logo, priority, queryMatchIndex });
  }

  for (const ferry of ferries) {
    test(ferry.operatingAgentFerryNumber, ferry.operatingAgent, 1);
    for (const share of ferry.codeShareFerries ?? [])
      test(share.codeShareFerryNumber, share.codeShareAgent, 2);
  }
  return [...found.values()];
}

function rankPort(port: FerryPortMeta, text: string) {
  const names = [port.name, port.city].map(normalizeString);
  const query = normalizeString(text);
  // A port code counts only as a whole; "pier" in Pellomar Pier fails the first three rungs and
  // gives priority 4 at index 9.
  return rankOnLadder([
    whole(normalizeCode(port.code), normalizeCode(text)),
    ...names.map((name) => atStart(name, query)),
    ...names.map((name) => name.indexOf(query)),
  ]);
}

function rankAgent(agent: FerryAgentMeta, text: string) {
  const name = normalizeString(agent.name);
  const query = normalizeString(text);
  const code = normalizeCode(agent.code);
  const typedCode = normalizeCode(text);
  // Part of a code counts here, after the start of the name: "gw" gives GWX priority 3.
  return rankOnLadder([
    whole(code, typedCode),
    atStart(name, query),
    code.indexOf(typedCode),
    name.indexOf(query),
  ]);
}

/**
 * Guards the searches below, because indexOf finds an empty text at index 0 and every record would
 * match.
 */
const isBlank = (text: string) => !normalizeString(text);

export function useSuggestionSearch() {
  const agents = useAtomValue(ferryAgentMetaAtom);
  const ports = useAtomValue(ferryPortMetaAtom);
  const { getFerryAgent, getFerryPortName } = useFerryMetaUtil();

  const getFerryNumberSuggestion = (text: string, store?: ScheduleStore<OperatingFerry>) =>
    isBlank(text) ? [] : findFerryNumbers(text, Object.values(store?.idMap ?? {}), getFerryAgent);

  const getFerryPortSuggestion = (text: string) =>
    suggestAcrossLanguages(isBlank(text) ? null : ports, (port) => {
      const rank = rankPort(port, text);
      const display = getFerryPortName(port.code) || port.code;
      return rank && { id: port.code, type: 'port', display, icon: 'icLocation', ...rank };
    });

  const getFerryAgentSuggestion = (text: string) =>
    suggestAcrossLanguages(isBlank(text) ? null : agents, (agent, code) => {
      // An agent without a name in the current language is left out, while a port falls back to
      // its code.
      const shown = getFerryAgent(code);
      const rank = shown?.name && rankAgent(agent, text);
      return rank
        ? { id: code, type: 'agent', display: shown.name, logo: shown.logo?.url, ...rank }
        : undefined;
    });

  return { getFerryNumberSuggestion, getFerryPortSuggestion, getFerryAgentSuggestion, getTimeSuggestion };
}
