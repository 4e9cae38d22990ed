/*
 * Lists the bundled animations as accessors, each giving a size and a loader. The size is known at
 * once, so a box can be laid out before the JSON has been imported; the import itself starts only
 * when `load` is called.
 */
import type { AnimationSource } from '@tarvo/platform/animation/types';

/**
 * The source is built once, outside the returned function, so repeated calls give the same object.
 */
function animation(width: number, height: number, load: AnimationSource['load']) {
  const source: AnimationSource = { width, height, load };
  return () => source;
}

/** Every animation that ships with the app, by key. Screens play one with `Animation`. */
export const ANIMATIONS = {
  loading_dot: animation(60, 60, () => import('./animations/loading-dots.json')),
  loading_flying_plane_white: animation(300, 300, () => import('./animations/flying-plane-white.json')),
  loading_flying_plane: animation(300, 300, () => import('./animations/flying-plane.json')),
  loading_plane_spinner: animation(80, 80, () => import('./animations/plane-spinner.json')),
  lgp_searching: animation(318, 151, () => import('./animations/tag-searching.json')),
  luggo_hold_three_seconds_instruction_animation: animation(
    400,
    394,
    () => import('./animations/tag-hold-button.json'),
  ),
  luggo_press_twice_instruction_animation: animation(
    390,
    376,
    () => import('./animations/tag-press-twice.json'),
  ),
  splash_screen_loading: animation(80, 80, () => import('./animations/splash-loading.json')),
  tracked_flight_info_banner: animation(48, 48, () => import('./animations/tracked-flight-bell.json')),
};

/**
 * Derived from the table, so a new entry there extends the type too.
 */
export type AnimationKey = keyof typeof ANIMATIONS;
