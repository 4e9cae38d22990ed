/** "G12" becomes "12". */
export const normalizeFlightGateId = (gate: string) => gate.replace(/^G/, '');
