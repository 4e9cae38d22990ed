import { atom } from 'jotai';

/** The height of the app's bottom tab bar without the inset below it; 0 until the bar has been laid out. */
export const tabBarHeightAtom = atom(0);
