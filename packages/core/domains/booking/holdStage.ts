export type HoldStage =
  'counting' | 'sending' | 'overdue' | 'stored' | 'renewing' | 'renewed' | 'refused' | 'lapsed';

export type HoldEvent =
  | 'sent'
  | 'answered'
  | 'stored'
  | 'timeUp'
  | 'renewed'
  | 'extended'
  | 'refused'
  | 'unanswered'
  | 'resumed'
  | 'left';

/** What happens to a held space while its driver enters the details. An event that a stage lacks changes nothing. */
const NEXT: Record<HoldStage, Partial<Record<HoldEvent, HoldStage>>> = {
  counting: { sent: 'sending', timeUp: 'renewing' },
  // The answer may store the details or reprice the hold, so only then can it be renewed.
  sending: { answered: 'counting', stored: 'stored', timeUp: 'overdue' },
  overdue: { answered: 'renewing', stored: 'stored' },
  // Never renewed: a new hold would displace the one that is about to be paid for.
  stored: {},
  renewing: { renewed: 'renewed', extended: 'counting', refused: 'refused', unanswered: 'lapsed' },
  // The countdown stands at zero until the driver answers.
  renewed: { resumed: 'counting', left: 'lapsed' },
  refused: { left: 'lapsed' },
  lapsed: { resumed: 'renewing' },
};

export const stageAfter = (stage: HoldStage, event: HoldEvent) => NEXT[stage][event] ?? stage;
