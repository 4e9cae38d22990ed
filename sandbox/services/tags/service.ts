/*
 * Joins the tag operations, the firmware download site and the test controls into one service, and
 * lists values for trying it out by hand. The operation groups are spread into a single object, so
 * two handlers with the same name would not clash visibly: the later one would win.
 */
import { defineService } from '../../frame/service';
import { controls } from './controls';
import { emailOperations, SAMPLE_CODE } from './emailValidation';
import { firmwareSite, latestFirmware } from './firmware';
import { linkOperations } from './links';
import { registrationOperations } from './registration';
import { OTHER_PHONE_EMAIL, SAMPLE_TAGS } from './sampleTags';

/**
 * The keys serve as labels in the samples, and of each tag only the id is passed on. These entries
 * are marked as scannable, while the Pro tags in the same list are not.
 */
const TAGS_TO_SCAN = {
  'New tag': SAMPLE_TAGS.unregistered,
  'Another new tag': SAMPLE_TAGS.secondUnregistered,
  "Mira's lost tag": SAMPLE_TAGS.lost,
  "Someone else's tag": SAMPLE_TAGS.foreign,
};

export default defineService({
  operations: {
    ...registrationOperations,
    ...linkOperations,
    ...emailOperations,
    firmwareInfoControllerGetLatestFirmware: () => ({ firmwareInfo: latestFirmware() }),
  },
  sites: { firmware: firmwareSite },
  controls,
  sampleTopic: 'Baggage tags',
  samples: () => [
    { label: 'Tag e-mail code', value: SAMPLE_CODE },
    { label: 'Tag e-mail of another phone', value: OTHER_PHONE_EMAIL },
    ...Object.entries(TAGS_TO_SCAN).map(([label, { id }]) => ({ label, value: id, isScannable: true })),
    { label: 'New Pro tag, in Bluetooth range', value: SAMPLE_TAGS.proUnregistered.id },
    { label: 'Another new Pro tag', value: SAMPLE_TAGS.proSecondUnregistered.id },
    { label: 'A city with flights to link', value: 'Hoshimi' },
  ],
});
