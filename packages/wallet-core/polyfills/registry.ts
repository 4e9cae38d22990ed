/*
 * Looks up polyfill modules by name and passes setup, status, validation and removal on to them.
 * Setup and status catch errors module by module and report them as entries, so one bad name does
 * not stop the others.
 */
import { AppLogger } from '../AppLogger';
import { base64Polyfill } from './base64Polyfill';
import { failedSetup, type Polyfill, type PolyfillStatus, type SetupOptions } from './polyfill';

export const POLYFILL_MODULES: Record<string, Polyfill> = { base64: base64Polyfill };

interface RegistryOptions extends SetupOptions {
  modules?: string[];
  /** By module name. They win over the shared options. */
  moduleConfigs?: Record<string, SetupOptions>;
}

function moduleNamed(name: string) {
  // The record type promises a module for every string, so the check is what really catches an
  // unknown name.
  const polyfill = POLYFILL_MODULES[name];
  if (!polyfill) throw new Error(`There is no polyfill module '${name}'`);
  return polyfill;
}

export function setupPolyfills({
  modules = ['base64'],
  moduleConfigs = {},
  ...shared
}: RegistryOptions = {}) {
  return modules.flatMap((name) => {
    try {
      // The later spread wins: a shared forceOverride of false with true under base64 gives true
      // for base64.
      const options = { ...shared, ...moduleConfigs[name] };
      const results = moduleNamed(name).setup(options);
      if (options.enableLogging) AppLogger.info(`[Wallet Core] Polyfill module '${name}' setup completed`);
      return results;
    } catch (error) {
      AppLogger.error(`[Wallet Core] Polyfill module '${name}' setup failed`, error);
      // The prefix keeps a failed module apart from the names of globals, such as btoa, in the
      // same list.
      return [failedSetup(`module:${name}`, error)];
    }
  });
}

export function getPolyfillStatus(modules = Object.keys(POLYFILL_MODULES)) {
  return modules.flatMap((name): PolyfillStatus[] => {
    try {
      return moduleNamed(name).getStatus();
    } catch {
      return [{ name: `module:${name}:error`, available: false, type: 'error', isPolyfilled: false }];
    }
  });
}

/**
 * An unknown name throws here once it is reached, and an empty list gives true.
 */
export const validatePolyfills = (modules = ['base64']) =>
  modules.every((name) => moduleNamed(name).validate());

export function removePolyfills(modules = Object.keys(POLYFILL_MODULES)) {
  for (const name of modules) moduleNamed(name).cleanup?.();
}

export const setupMobilePolyfills = () =>
  setupPolyfills({ modules: ['base64'], forceOverride: false, enableLogging: false, environment: 'mobile' });
