/*
 * Gathers the icon sets, images and font data into tables, so that components can import them from
 * one place.
 */
import { FontWeightMap } from '../theme/fonts';
import { Images } from './Images';
import { Bold } from './icons/Bold';
import { Fill } from './icons/Fill';
import { Ic } from './icons/Ic';
import { Regular } from './icons/Regular';

export const Icons = { Regular, Bold, Fill, Ic } as const;

/**
 * `Weights` turns `FontWeightMap` around: an entry from weight to name becomes one from name to
 * weight. The weights come out as strings, and if two weights shared a name, the later one would
 * win.
 */
export const Fonts = {
  Families: { SFPro: 'SFPro' },
  Weights: Object.fromEntries(Object.entries(FontWeightMap).map(([weight, name]) => [name, weight])),
} as const;

export const Assets = { Icons, Images, Fonts } as const;
