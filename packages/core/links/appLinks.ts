import { atom } from 'jotai';
import { globalStore } from '../storage/globalStore';
import { parseUrl } from './parseUrl';

const followedLinksAtom = atom<string[]>([]);

// The phone may have encoded a link on its way round.
const normalized = (link: string) => parseUrl(link)?.href ?? link;

/** A link that content or a push leads to comes back to the app in the same way as one from a stranger. */
export const rememberAppLink = (link: string) =>
  globalStore.set(followedLinksAtom, (links) => [...new Set([...links, normalized(link)])]);

export const isAppLink = (link: string) => globalStore.get(followedLinksAtom).includes(normalized(link));
