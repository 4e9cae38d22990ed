/*
 * Tells whether a ferry fits a search suggestion by comparing ids exactly: the suggestion search
 * has already resolved a partly typed number to a full one.
 */
import type { OperatingFerry } from '@tarvo/api/records';
import { createMatchers } from '../createMatchers';
import type { FlightSuggestion } from '../suggestions';

type Matcher = (ferry: OperatingFerry, suggestion: FlightSuggestion) => boolean;

/**
 * A shared number finds the ferry that runs under another: GW80 keeps the ferry TD8.
 */
const isFerryMatch: Matcher = ({ operatingAgentFerryNumber, codeShareFerries }, { id }) =>
  operatingAgentFerryNumber === id ||
  (codeShareFerries ?? []).some((share) => share.codeShareFerryNumber === id);

const isPortMatch: Matcher = (ferry, { id }) => ferry.departurePort === id || ferry.arrivalPort === id;

const isAgentMatch: Matcher = ({ operatingAgent, codeShareFerries }, { id }) =>
  operatingAgent === id || (codeShareFerries ?? []).some((share) => share.codeShareAgent === id);

export const { matchSuggestion, isKeywordMatch } = createMatchers(
  { ferry: isFerryMatch, port: isPortMatch, agent: isAgentMatch },
  ['ferries', 'ports', 'agents'],
);
