import type { FaceOrSystemFont } from './types';

/** Both phones fall back to their own font by themselves. */
export const faceOrSystemFont: FaceOrSystemFont = (face) => face;
