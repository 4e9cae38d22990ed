import type { ComponentType, PropsWithChildren } from 'react';

export type KeyboardPhase = 'willShow' | 'didShow' | 'willHide' | 'didHide';

export interface KeyboardPort {
  dismiss(): void;
  subscribe(phase: KeyboardPhase, listener: () => void): () => void;
  subscribeToHeight(listener: (height: number) => void): () => void;
  /** Whether the whole app shrinks to stay clear of the keyboard. */
  setAvoidance(isEnabled: boolean): void;
  /** How the app grows back when the keyboard hides. */
  setHideAnimation(animation: { durationMs: number; delayMs: number }): void;
}

/** Wraps the app once, and carries out the avoidance. */
export type KeyboardRootComponent = ComponentType<PropsWithChildren>;
