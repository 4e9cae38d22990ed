import { inDeviceZone } from '../../dates/zones';
import { globalStore } from '../../storage/globalStore';
import { persistedAtom } from '../../storage/persistedAtom';

/** When the general feedback sheet was last opened; -1 for never. */
export const lastGeneralFeedbackRequestDateAtom = persistedAtom('lastFeedbackRequestDate', -1);

export const isLastGeneralFeedbackRequestDateOutdate = () =>
  inDeviceZone(globalStore.get(lastGeneralFeedbackRequestDateAtom)).add(2, 'month').isBefore(Date.now());
