/**
 * Lists the card numbers that the sandbox gateway knows, each with the outcome it brings about,
 * and finds the one that a payer typed.
 */
export const APPROVED_CARD = '4111 2200 0000 1234';

/** Any other number is declined. */
export const SAMPLE_CARDS = [
  { number: APPROVED_CARD, outcome: 'paid', label: 'approved' },
  { number: '4111 2200 0000 2222', outcome: 'unpaid', label: 'declined' },
  {
    number: '4111 2200 0000 3333',
    outcome: 'paid',
    label: "approved after the issuer's check",
    hasIssuerCheck: true,
  },
  { number: '4111 2200 0000 4444', outcome: 'unreported', label: 'approved, but the booking stays pending' },
] as const;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * Compares digits only, so spaces and dashes do not matter. Empty text matches no card.
 */
export const sampleCardOf = (typed = '') =>
  SAMPLE_CARDS.find(({ number }) => digitsOf(number) === digitsOf(typed));
