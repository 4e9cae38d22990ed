/*
 * Answers with the app configuration and with remote configurations looked up by id. Overrides
 * sent to the control route are kept in shared state and laid over the defaults on each read.
 */
import type { AppInitConfig } from '@tarvo/api/records';
import { Hono } from 'hono';
import { ApiFailure, envelope } from '../../frame/envelope';
import { defineService } from '../../frame/service';
import { defineState } from '../../frame/state';
import { appConfig } from './appConfig';
import { remoteConfigs } from './remoteConfigs';

const appOverrides = defineState((): AppInitConfig => ({}));

export default defineService({
  operations: {
    contentfulControllerFindAppInitConfig: () => ({ ...appConfig(), ...appOverrides() }),
    contentfulControllerFindRemoteConfigById({ query: { id, lang } }) {
      // A Map finds own entries alone, so an id such as `constructor` gets the 404 and not an
      // inherited member.
      const json = new Map(Object.entries(remoteConfigs(lang))).get(id);
      if (!json) throw new ApiFailure(404, 'There is no configuration with this id');
      return { json };
    },
  },
  // Replaces the members of the app configuration that the body names.
  controls: new Hono().post('/app', async ({ req }) => {
    Object.assign(appOverrides(), await req.json<AppInitConfig>());
    return envelope(200);
  }),
});
