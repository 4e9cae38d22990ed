/*
 * Turns Lucide icons into components with a fixed look. `styled` takes a look and returns a
 * function that wraps an icon, and the icon tables call the resulting functions once per entry.
 */
import type { LucideIcon, LucideProps } from 'lucide-react-native';
import type { ComponentType } from 'react';

export type Drawing = ComponentType<{ width: number; height: number; color: string }>;

/**
 * The look is spread last, so it wins over props of the same name. It receives the colour at
 * render time, which lets a fill follow the colour of the lines.
 */
const styled =
  (look: (color: string) => LucideProps) =>
  (Icon: LucideIcon): Drawing =>
  (props) => <Icon aria-hidden size={props.width} {...props} {...look(props.color)} />;

export const regular = styled(() => ({ strokeWidth: 1.5 }));

export const bold = styled(() => ({ strokeWidth: 2.25 }));

/** A solid fill would swallow the lines inside these shapes. */
export const fill = styled((color) => ({ strokeWidth: 1.75, fill: color, fillOpacity: 0.3 }));

/**
 * An opacity of 0.08 leaves a hint of colour, against 0.3 in `fill`.
 */
export const pictogram = styled((color) => ({ strokeWidth: 1.1, fill: color, fillOpacity: 0.08 }));
