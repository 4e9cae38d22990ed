/*
 * Offers a simulated firmware package for download and tells clients its version and URL. The
 * path, the manifest and the reported version all come from VERSION, so raising it moves the three
 * together.
 */
import { strToU8, zipSync } from 'fflate';
import { Hono } from 'hono';
import { siteOrigin } from '../../frame/sites';

const VERSION = '1.2.0';
const PATH = `/luggo-pro-${VERSION}.zip`;

export const latestFirmware = () => ({ version: VERSION, url: siteOrigin('firmware') + PATH });

// Not compressed, so that a simulated tag can read the version.
const buildPackage = () =>
  zipSync(
    {
      'manifest.json': strToU8(JSON.stringify({ version: VERSION, image: 'application.bin' })),
      'application.bin': new Uint8Array(4096),
    },
    { level: 0 },
  );

export const firmwareSite = new Hono().get(PATH, (context) =>
  context.body(new Uint8Array(buildPackage()), 200, { 'Content-Type': 'application/zip' }),
);
