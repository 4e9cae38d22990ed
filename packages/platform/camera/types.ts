import type { ComponentType } from 'react';

export const CODE_TYPES = ['qr', 'pdf-417', 'aztec', 'upc-e', 'ean-13'] as const;

export type CodeType = (typeof CODE_TYPES)[number];

export interface DetectedCode {
  type: CodeType;
  /** Absent when the code could not be decoded. */
  value?: string;
}

export interface CodeCameraProps {
  codeTypes: readonly CodeType[];
  isActive: boolean;
  /** Called again and again for as long as a code stays in view, always with at least one code. */
  onDetect(codes: DetectedCode[]): void;
}

/** The back camera's picture, filling its parent; nothing on a phone without one. Needs the camera permission. */
export type CodeCameraComponent = ComponentType<CodeCameraProps>;
