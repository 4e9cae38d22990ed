import type { ComponentProps } from 'react';
import { Typography } from './Typography';

/** Draws a plain text in the given look, and anything else unchanged. */
export function TextOrElement({ children, ...textProps }: ComponentProps<typeof Typography>) {
  return typeof children === 'string' ? <Typography {...textProps}>{children}</Typography> : children;
}
