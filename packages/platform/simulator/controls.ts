import type { ComponentType, ReactNode } from 'react';
import type { deviceLog, failDeviceCall } from './deviceLog';
import type { simulatedDialogs } from './dialogs';

/** What the simulator needs of the app's navigation. */
export interface AppNavigation {
  navigate(name: string, params?: object): void;
  route(): { name: string; params?: object } | undefined;
  routeNames(): string[];
  goBack(): void;
}

/** `window.device`. Each port's `controls.web.tsx` adds its own members to this interface. */
export interface DeviceHandle extends Omit<AppNavigation, 'goBack'> {
  /** The system's back: Android's key, or the swipe on iOS. */
  back(): void;
  dialogs: typeof simulatedDialogs;
  log: typeof deviceLog;
  fail: typeof failDeviceCall;
}

declare global {
  interface Window {
    device: DeviceHandle;
  }
}

export interface Controls {
  handle?: Partial<DeviceHandle>;
  /** Runs before the app is loaded. */
  install?(): void | Promise<void>;
  /** Heading of the control panel under which `Panel` stands. Ports may share one. */
  section?: string;
  Panel?: ComponentType;
  /** Rows for the app's page in the simulated system settings. */
  Settings?: () => ReactNode;
  /** System views, drawn over the app. */
  Overlay?: ComponentType;
}

/** The simulator finds the default export of every `<port>/controls.web.tsx` by itself. */
export const defineControls = (controls: Controls) => controls;
