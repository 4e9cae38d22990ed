import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const ROOT = fileURLToPath(new URL('..', import.meta.url));

/** The project's own tools come first, among them the Node version that it is built with. */
export const ENV = {
  ...process.env,
  PATH: join(ROOT, 'node_modules/.bin') + delimiter + process.env.PATH,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

export function fail(message) {
  console.error(message);
  process.exit(1);
}

export function succeeds(command, { cwd = '.', env = {} } = {}) {
  const options = { cwd: join(ROOT, cwd), env: { ...ENV, ...env }, shell: true, stdio: 'inherit' };
  return spawnSync(command, options).status === 0;
}

export function run(command, options) {
  if (!succeeds(command, options)) fail(`Failed: ${command}`);
}

const NOT_SOURCE = /^(node_modules|dist|android|ios|\.expo)$|\.test\.tsx?$/;

/** Every source file at or below the given paths, relative to the root. */
export function sourceFiles(paths) {
  return paths.flatMap((path) => {
    if (!existsSync(join(ROOT, path))) return [];
    try {
      const names = readdirSync(join(ROOT, path)).filter((name) => !NOT_SOURCE.test(name));
      return sourceFiles(names.map((name) => join(path, name)));
    } catch (error) {
      if (error.code === 'ENOTDIR') return [path];
      throw error;
    }
  });
}

/** Runs a step unless its output exists and its inputs are what they were when it last ran. */
export function whenStale({ name, inputs, output, salt = '' }, step) {
  const hash = createHash('sha1').update(salt);
  for (const file of sourceFiles(inputs)) hash.update(file).update(readFileSync(join(ROOT, file)));
  const digest = hash.digest('hex');
  const stamp = join(ROOT, '.cache', `${name}.stamp`);

  if (existsSync(join(ROOT, output)) && existsSync(stamp) && readFileSync(stamp, 'utf8') === digest) return;
  step();
  mkdirSync(join(ROOT, '.cache'), { recursive: true });
  writeFileSync(stamp, digest);
}
