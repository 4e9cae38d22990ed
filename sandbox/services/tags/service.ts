import { defineService } from '../../frame/service';
import { controls } from './controls';
import { emailOperations, SAMPLE_CODE } from './emailValidation';
import { firmwareSite, latestFirmware } from './firmware';
import { linkOperations } from './links';
import { registrationOperations } from './registration';
import { OTHER_PHONE_EMAIL, SAMPLE_TAGS } from './sampleTags';

export default defineService({
  operations: {
    ...registrationOperations,
    ...linkOperations,
    ...emailOperations,
    firmwareInfoControllerGetLatestFirmware: () => ({ firmwareInfo: latestFirmware() }),
  },
  sites: { firmware: firmwareSite },
  controls,
  samples: () => [
    { label: 'Tag e-mail code', value: SAMPLE_CODE },
    { label: 'Tag e-mail of another phone', value: OTHER_PHONE_EMAIL },
    { label: 'New tag', value: SAMPLE_TAGS.unregistered.id },
    { label: 'Another new tag', value: SAMPLE_TAGS.secondUnregistered.id },
    { label: "Mira's lost tag", value: SAMPLE_TAGS.lost.id },
    { label: "Someone else's tag", value: SAMPLE_TAGS.foreign.id },
  ],
});
