import type { FaceOrSystemFont } from './types';

/** Left alone, a browser would fall back to a serif font. */
export const faceOrSystemFont: FaceOrSystemFont = (face) => `${face}, System`;
