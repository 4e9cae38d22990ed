/*
 * Turns Lucide icons into SVG markup at any place, size and colour, and wraps finished content
 * into an image. The icon table is read from the package on first use and then kept in memory, for
 * name checks and drawing alike.
 */
import { readFileSync } from 'node:fs';
import type iconNodes from 'lucide-static/icon-nodes.json';

/** What a picture shows: the name of any Lucide icon. */
export type Subject = keyof typeof iconNodes;

type Stroke = [tag: string, attributes: Record<string, string>];

let icons: Record<Subject, Stroke[]> | undefined;

function allIcons(): Record<Subject, Stroke[]> {
  const loaded = icons ?? JSON.parse(readFileSync(require.resolve('lucide-static/icon-nodes.json'), 'utf8'));
  icons = loaded;
  return loaded;
}

export const isSubject = (name: string): name is Subject => Object.hasOwn(allIcons(), name);

/**
 * Tells which strokes may be filled: shapes closed by nature, and paths whose data ends in 'z'.
 * Tags without `d`, such as lines, count as open.
 */
const isClosed = ([tag, { d = '' }]: Stroke) =>
  ['rect', 'circle', 'ellipse', 'polygon'].includes(tag) || /z$/i.test(d);

const markup = (strokes: Stroke[]) =>
  strokes
    .map(([tag, attributes]) => {
      const pairs = Object.entries(attributes).map(([name, value]) => `${name}="${value}"`);
      return `<${tag} ${pairs.join(' ')}/>`;
    })
    .join('');

interface Placement {
  x: number;
  y: number;
  size: number;
  ink: string;
  /**
   * In units of the icon's 24 point grid, so the line grows with `size`: 1.8 at size 108 comes out
   * 8.1 points wide.
   */
  weight: number;
  /** Colours the closed shapes, which turns an icon into a drawing. */
  fill?: string;
}

/** Draws the subject with its centre at `x`, `y`. */
export function drawSubject(subject: Subject, { x, y, size, ink, weight, fill }: Placement) {
  const strokes = allIcons()[subject];
  // With a `fill`, closed shapes are drawn twice, first as plain colour and then as outlines, so
  // that the colour never covers a line.
  return `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})">
    ${fill ? `<g fill="${fill}">${markup(strokes.filter(isClosed))}</g>` : ''}
    <g fill="none" color="${ink}" stroke="${ink}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round">${markup(strokes)}</g>
  </g>`;
}

/**
 * 'slice' fills whatever box the image is shown in and crops what sticks out, instead of leaving
 * empty margins.
 */
export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">${content}</svg>`;
