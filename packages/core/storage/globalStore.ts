import { createStore } from 'jotai';

/** Holds every atom. Screens reach it through the root provider, other code directly. */
export const globalStore = createStore();
