import { atom } from 'jotai';

/** True once the home screen has made its start-up requests for notifications and location. */
export const permissionCheckAtom = atom(false);
