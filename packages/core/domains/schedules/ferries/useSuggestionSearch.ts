import type { FerryAgentMeta, FerryPortMeta, OperatingFerry } from '@tarvo/api/records';
import { useAtomValue } from 'jotai';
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
  query: string,
  ferries: OperatingFerry[],
  getAgent: (code: string) => FerryAgentMeta | undefined,
) {
  const found = new Map<string, FlightSuggestion>();

  function test(number: string | undefined, agent: string, priorityAtStart: number) {
    const queryMatchIndex = number?.toLowerCase().indexOf(query) ?? NO_MATCH;
    if (!number || queryMatchIndex === NO_MATCH) return;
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

function rankPort(port: FerryPortMeta, query: string) {
  const names = [port.name, port.city].map(normalizeString);
  return rankOnLadder([
    whole(port.code, query.toUpperCase()),
    ...names.map((name) => atStart(name, query)),
    ...names.map((name) => name.indexOf(query)),
  ]);
}

function rankAgent(code: string, shownName: string, text: string) {
  const [name, query] = [normalizeString(shownName), normalizeString(text)];
  return rankOnLadder([
    whole(code, query.toUpperCase()),
    atStart(name, query),
    code.toLowerCase().indexOf(text.toLowerCase()),
    name.indexOf(query),
  ]);
}

const isBlank = (text: string) => !normalizeString(text).trim();

export function useSuggestionSearch() {
  const agents = useAtomValue(ferryAgentMetaAtom);
  const ports = useAtomValue(ferryPortMetaAtom);
  const { getFerryAgent, getFerryPortName } = useFerryMetaUtil();

  const getFerryNumberSuggestion = (text: string, store?: ScheduleStore<OperatingFerry>) =>
    isBlank(text)
      ? []
      : findFerryNumbers(normalizeString(text), Object.values(store?.idMap ?? {}), getFerryAgent);

  const getFerryPortSuggestion = (text: string) =>
    suggestAcrossLanguages(isBlank(text) ? null : ports, (port) => {
      const rank = rankPort(port, normalizeString(text));
      const display = getFerryPortName(port.code) || port.code;
      return rank && { id: port.code, type: 'port', display, icon: 'icLocation', ...rank };
    });

  /** Unlike ports, operators are found only by their name in the current language. */
  const getFerryAgentSuggestion = (text: string) =>
    suggestAcrossLanguages(isBlank(text) ? null : agents, (_record, code) => {
      const agent = getFerryAgent(code);
      if (!agent?.name) return undefined;
      const rank = rankAgent(code, agent.name, text);
      return rank && { id: code, type: 'agent', display: agent.name, logo: agent.logo?.url, ...rank };
    });

  return { getFerryNumberSuggestion, getFerryPortSuggestion, getFerryAgentSuggestion, getTimeSuggestion };
}
