/*
 * Holds the locale in one module variable outside React; setLocale changes it and then calls the
 * subscribers, so components that use useLocale render again.
 */
import { useSyncExternalStore } from 'react';

let currentLocale = 'en';
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const getCurrentLocale = () => currentLocale;

/**
 * Assigns before it notifies, since React reads the new value back through getCurrentLocale.
 */
export async function setLocale(locale: string) {
  currentLocale = locale;
  for (const listener of [...listeners]) listener();
}

export const initializeWalletUI = ({ locale }: { locale: string }) => setLocale(locale);

export const useLocale = () => ({ locale: useSyncExternalStore(subscribe, getCurrentLocale) });
