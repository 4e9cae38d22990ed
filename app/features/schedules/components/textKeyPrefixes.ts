/** How the translation keys of each transport type begin. */
export const TEXT_KEY_PREFIXES = { flight: 'flight', coach: 'coach', ship: 'ferry' } as const;
