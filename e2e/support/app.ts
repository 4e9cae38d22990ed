import { expect, type Page } from '@playwright/test';
import type { LanguageCode } from '@tarvo/core/language/languages';
import type { OperatingSystem } from '@tarvo/platform/device/types';
import { PERMISSION_NAMES } from '@tarvo/platform/permissions/types';
import type {} from '@tarvo/platform/simulator/controls';
import type { SampleMemberName } from '@tarvo/sandbox/services/identity/sampleMembers';
import type { SandboxClient } from './sandboxClient';

export interface LaunchOptions {
  os?: OperatingSystem;
  /** The link that launches the app. */
  link?: string;
  language?: LanguageCode;
  /** Starts with this member's credentials in the keychain. */
  member?: SampleMemberName;
  /** Nothing accepted and no permission asked yet. Otherwise the terms are accepted and all is granted. */
  isFirstRun?: boolean;
  /** Entries of the key-value store. What is not a text is stored as JSON. */
  storage?: Record<string, unknown>;
  /** The simulator's stored values, by name: `{ network: false, 'permission.camera': 'blocked' }`. */
  phone?: Record<string, unknown>;
}

const ACCEPTED_TERMS = { tnc: { tc_main: '2099-01-01T00:00:00.000Z' } };
/** Keeps the home tab's permission requests and rating sheet out of the way. */
const ALREADY_ASKED = { permissionCheck: true, lastFeedbackRequestDate: Date.UTC(2099, 0) };
const ALL_GRANTED = Object.fromEntries(PERMISSION_NAMES.map((name) => [`permission.${name}`, 'granted']));

function seedOf({ isFirstRun, language, storage, phone }: LaunchOptions) {
  const stored = {
    ...(!isFirstRun && { ...ACCEPTED_TERMS, ...ALREADY_ASKED }),
    ...(language && { LANGUAGE_SETTING: language }),
    ...storage,
  };
  const simulated = { ...(!isFirstRun && ALL_GRANTED), ...phone };
  return {
    ...Object.fromEntries(
      Object.entries(stored).map(([key, value]) => [
        `app-storage:${key}`,
        typeof value === 'string' ? value : JSON.stringify(value),
      ]),
    ),
    ...Object.fromEntries(
      Object.entries(simulated).map(([key, value]) => [`simulator:${key}`, JSON.stringify(value)]),
    ),
  };
}

async function keychainOf(member: SampleMemberName, sandbox: SandboxClient) {
  const { accessToken, refreshToken, id } = await sandbox.control('identity/session', { member });
  return { ACCESS_TOKEN_KEY: accessToken, REFRESH_TOKEN_KEY: refreshToken, SALESFORCE_ID_KEY: id };
}

/** The app on the simulated phone, as a test drives it. */
export function createApp(page: Page, sandbox: SandboxClient) {
  const { appUrl } = sandbox;
  const route = () => page.evaluate(() => window.device?.route());

  /** Until the splash goes, so that no step of a test has to allow for the start as well. */
  async function open(url: string) {
    await page.goto(url);
    await page.waitForFunction(() => window.device !== undefined);
    await page.waitForFunction(() =>
      JSON.stringify(window.device.log('traces.trace.stop')).includes('App init after splash screen'),
    );
  }

  return {
    route,
    /** Call once. `restart` then starts the app again with what it has stored. */
    async launch(options: LaunchOptions = {}) {
      const keychain = options.member && (await keychainOf(options.member, sandbox));
      const phone = { ...(keychain && { keychain }), ...options.phone };
      await page.addInitScript(
        (seed) => {
          if (!location.hostname.startsWith('app.') || localStorage.getItem('seeded')) return;
          for (const [key, value] of Object.entries({ ...seed, seeded: 'yes' }))
            localStorage.setItem(key, value);
        },
        seedOf({ ...options, phone }),
      );
      const { os = 'android', link } = options;
      await open(`${appUrl}/?${new URLSearchParams({ os, ...(link && { link }) })}`);
    },
    restart: () => open(appUrl),
    /** Waits for the navigators, then opens a route. */
    async navigate(name: string, params?: object) {
      await expect.poll(route).toBeDefined();
      await page.evaluate((to) => window.device.navigate(to.name, to.params), { name, params });
    },
    expectRoute: (name: string) => expect.poll(async () => (await route())?.name).toBe(name),
    openLink: (url: string) => page.evaluate((link) => window.device.openLink(link), url),
    back: () => page.evaluate(() => window.device.back()),
    setOnline: (isOnline: boolean) => page.evaluate((value) => window.device.network.set(value), isOnline),
    /** The details of what the app asked of a port ("analytics") or of one operation ("urlOpener.open"). */
    calls: (scope: string) =>
      page.evaluate((name) => window.device.log(name).map(({ detail }) => detail), scope),
    /** The system's alert, prompt or share sheet. */
    dialog: page.getByRole('alertdialog'),
  };
}
