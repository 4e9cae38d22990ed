/*
 * Reports which parts of the app are under maintenance, from one set of switches held in the
 * sandbox state. The set control replaces all switches at once and notes the time; the operations
 * read them afresh on each request and add texts in the language asked for.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { now } from '../../frame/clock';
import { envelope } from '../../frame/envelope';
import { inLanguage } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { defineState } from '../../frame/state';
import { websiteUrl } from '../website/topics';
import { TEXTS } from './texts';

/**
 * Every switch has a default, so an empty object parses to the normal position. Being strict, the
 * schema rejects a body with an unknown key instead of ignoring a misspelt switch.
 */
const Switches = z.strictObject({
  app: z.boolean().default(false),
  minimalVersion: z.string().default('1.0.0'),
  softUpdateMinimalVersion: z.string().default('1.0.0'),
  /** The ids of the features under maintenance. */
  features: z.array(z.string()).default([]),
});

const state = defineState(() => ({ switches: Switches.parse({}), changedAt: now() }));

/**
 * Ids are compared whole, so "Luggo Pro" in the list does not put "Luggo" under maintenance.
 */
export const isUnderMaintenance = (feature: string) => state().switches.features.includes(feature);

export default defineService({
  operations: {
    contentfulControllerFindAppMaintenance({ query: { lang } }) {
      const { app, minimalVersion, softUpdateMinimalVersion } = state().switches;
      return {
        maintenanceEnabled: app,
        minimalVersion,
        softUpdateMinimalVersion,
        maintenanceDescription: inLanguage(TEXTS.app, lang),
        maintenanceUrl: websiteUrl('maintenance', lang),
      };
    },
    contentfulControllerFindFeatureMaintenanceById({ query: { id, lang } }) {
      // A feature that is not listed has no maintenance entry, and the operation returns nothing
      // for it.
      if (!isUnderMaintenance(id)) return undefined;
      const isCarParkNotice = id === 'CarPark4 Announcement';
      return {
        title: inLanguage(TEXTS.title, lang),
        maintenanceDescription: inLanguage(isCarParkNotice ? TEXTS.carPark4 : TEXTS.brief, lang),
        longMaintenanceDescription: inLanguage(isCarParkNotice ? TEXTS.carPark4 : TEXTS.long, lang),
        useContentfulText: false,
      };
    },
    // Spreading false adds no fields, so the message is present only while at least one of the two
    // services is down. The announcement has its own id in the list and can appear while both are
    // running.
    contentfulControllerFindLuggoFeatureMaintenance: ({ query: { lang } }) => ({
      luggoMaintenanceEnabled: isUnderMaintenance('Luggo'),
      luggoProMaintenanceEnabled: isUnderMaintenance('Luggo Pro'),
      ...((isUnderMaintenance('Luggo') || isUnderMaintenance('Luggo Pro')) && {
        maintenanceMessage: inLanguage(TEXTS.long, lang),
      }),
      ...(isUnderMaintenance('Luggo Announcement') && {
        announcementMessage: inLanguage(TEXTS.tagAnnouncement, lang),
        announcementUpdatedAt: new Date(state().changedAt).toISOString(),
      }),
    }),
  },
  // A switch that the body leaves out goes back to its normal position.
  controls: new Hono().post('/set', async ({ req }) => {
    // The body is parsed before anything is assigned, so one that fails leaves the old switches
    // and time in place.
    Object.assign(state(), { switches: Switches.parse(await req.json()), changedAt: now() });
    return envelope(200);
  }),
});
