/**
 * Holds the colours that the drawings share, and combines them into moods for scenes and liveries
 * for logos. Seeded generators pick moods and liveries by position, so a change to the length or
 * order of either list recolours existing pictures.
 */
export const INKS = {
  darkBlue: '#0E2A5C',
  primary: '#13579A',
  yellow: '#FFC23C',
  red: '#C62F3B',
  green: '#1B7F4B',
  white: '#FFFFFF',
} as const;

export type Ink = keyof typeof INKS;

/**
 * Looks at own keys only, so that an inherited name such as 'toString' is not taken for an ink.
 */
export const isInk = (name: string): name is Ink => Object.hasOwn(INKS, name);

const { darkBlue, primary, yellow, red, green, white } = INKS;

/** Times of day: the sky from top to bottom, and the landscape from far to near. */
export const MOODS = [
  { sky: ['#9CCBF2', '#E6F2FC'], light: yellow, far: '#7FB0DE', middle: '#3F7FBE', near: primary },
  { sky: ['#FFD980', '#FFF4DA'], light: white, far: '#F2B45A', middle: '#3F7FBE', near: darkBlue },
  { sky: [darkBlue, '#2C6DB0'], light: yellow, far: '#3F7FBE', middle: primary, near: darkBlue },
  { sky: ['#B5E0DC', '#F0FAF4'], light: yellow, far: '#8CCBA8', middle: '#4AA376', near: green },
  { sky: ['#F2A199', '#FFE9CC'], light: white, far: '#E0827F', middle: '#6B5A94', near: darkBlue },
] as const;

/**
 * One of the exact entries above; `as const` keeps each `sky` a pair, so its indexes 0 and 1 are
 * known to exist.
 */
export type Mood = (typeof MOODS)[number];

/** Pairs of colours that read well on each other. */
export const LIVERIES = [
  { ground: darkBlue, mark: yellow },
  { ground: darkBlue, mark: white },
  { ground: primary, mark: white },
  { ground: primary, mark: yellow },
  { ground: red, mark: white },
  { ground: red, mark: '#FFE3A1' },
  { ground: green, mark: white },
  { ground: green, mark: '#FFE3A1' },
  { ground: yellow, mark: darkBlue },
] as const;
