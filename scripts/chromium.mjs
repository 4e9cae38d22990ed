/*
 * Finds a Chromium for the browser tests and installs one if there is none. `provideChromium`
 * tries the cheapest way first and fails only when the last has failed too.
 */
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fail, succeeds } from './run.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

export function findChromium() {
  const onPath = process.env.PATH.split(delimiter).flatMap((folder) =>
    NAMES.map((name) => join(folder, name)),
  );
  // `CHROMIUM_PATH` wins and is not checked for existence. Otherwise the order of PATH decides
  // before the order of `NAMES`.
  return process.env.CHROMIUM_PATH || onPath.find((path) => existsSync(path));
}

/** Makes sure that the browser tests have a Chromium: the system's, or else Playwright's own. */
export function provideChromium() {
  if (findChromium()) return;
  // `getuid` does not exist on Windows, hence the optional call.
  const mayUseApt = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  const apt = 'apt-get update -qq && apt-get install -y -qq chromium fonts-roboto fonts-noto-cjk';
  if (mayUseApt && succeeds(apt, { env: { DEBIAN_FRONTEND: 'noninteractive' } })) return;
  if (succeeds('playwright install chromium')) return;
  fail('The browser tests need Chromium: install it, or set CHROMIUM_PATH to its executable.');
}
