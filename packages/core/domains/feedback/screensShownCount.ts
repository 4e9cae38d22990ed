import { globalStore } from '../../storage/globalStore';
import { persistedAtom } from '../../storage/persistedAtom';

/** How often the user has moved between screens in this run. The feedback prompt waits for enough of that. */
export const screensShownCountAtom = persistedAtom('screensShownCount', 0);

export const increaseScreensShownCount = () => globalStore.set(screensShownCountAtom, (count) => count + 1);

export const resetScreensShownCount = () => globalStore.set(screensShownCountAtom, 0);
