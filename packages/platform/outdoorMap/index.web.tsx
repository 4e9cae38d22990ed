/*
 * On the web the map is the drawn one, with or without a key.
 */
import { DrawnMap } from './DrawnMap';
import type { OutdoorMapComponent } from './types';

export const OutdoorMap: OutdoorMapComponent = DrawnMap;
