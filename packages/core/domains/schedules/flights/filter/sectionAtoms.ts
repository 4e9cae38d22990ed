import { atom } from 'jotai';
import type { FlightFilterSection } from '../../filterSections';

/** Every section of the filter. They label the chips, of a hidden dimension too. */
export const flightListFilterAtom = atom<FlightFilterSection[]>([]);

/** The sections and items that the remote configurations leave on the filter screen. */
export const enabledFlightFilterSectionsAtom = atom<FlightFilterSection[]>([]);
