import { BACKGROUNDS } from './images/backgrounds';
import { DRAWINGS } from './images/drawings';
import { ICONS } from './images/icons';
import { ILLUSTRATIONS } from './images/illustrations';
import { LOGOS } from './images/logos';
import { SYMBOLS } from './images/symbols';

const PICTURES = { ...ICONS, ...SYMBOLS, ...LOGOS, ...ILLUSTRATIONS, ...BACKGROUNDS };

/** Every picture that ships with the app, by key. Screens draw one with `Picture`. */
export const IMAGES = { ...PICTURES, ...DRAWINGS };

export const SVGS = { battery: DRAWINGS['battery/battery']() };

/** The keys whose accessor gives an image source; those of `DRAWINGS` give a component. */
export type ImageKey = keyof typeof PICTURES;

/** For a name that comes from outside data. */
export const isImageKey = (name: string): name is ImageKey => Object.hasOwn(PICTURES, name);
