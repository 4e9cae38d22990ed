/*
 * Draws the lower part of a scene as SVG markup, in the colours of the canvas's mood. Each
 * landscape paints from far to near, so later pieces cover the feet of earlier ones. All of them
 * take their numbers from the canvas's one generator, which makes a seed give the same landscape
 * again.
 */
import type { seededRandom } from '../frame/random';
import type { Mood } from './palette';

export interface Canvas {
  width: number;
  height: number;
  mood: Mood;
  /**
   * Stateful and shared: every number taken shifts those that come after, so a changed order of
   * calls changes the pictures of existing seeds.
   */
  random: ReturnType<typeof seededRandom>;
}

/** Draws one piece every `step` points across the canvas. */
const across = ({ width }: Canvas, step: number, draw: (x: number) => string) =>
  Array.from({ length: Math.ceil(width / step) + 1 }, (_, index) => draw(index * step)).join('');

/**
 * A wavy band down to the bottom edge. Its line swings half of `swell` to either side of `rise`:
 * with 150 and 90, between 105 and 195 points above the bottom.
 */
function ridge(canvas: Canvas, fill: string, rise: number, span: number, swell: number) {
  const { height, random } = canvas;
  const curves = across(canvas, span, () => `q${span / 4} ${-swell} ${span / 2} 0t${span / 2} 0`);
  // Starts up to one `span` left of the canvas, which the extra piece from `across` makes up for:
  // at width 800 and span 620, three waves cover 1860 points and reach at least x = 1240.
  return `<path fill="${fill}" d="M${-random.integer(0, span)} ${height - rise}${curves}V${height}H0z"/>`;
}

const ground = ({ width, height }: Canvas, fill: string, rise: number) =>
  `<rect y="${height - rise}" width="${width}" height="${rise}" fill="${fill}"/>`;

function hills(canvas: Canvas) {
  const { far, middle, near } = canvas.mood;
  return (
    ridge(canvas, far, 150, 620, 90) + ridge(canvas, middle, 100, 820, 70) + ridge(canvas, near, 46, 1000, 44)
  );
}

function sea(canvas: Canvas) {
  const { far, middle, near } = canvas.mood;
  return (
    ridge(canvas, far, 130, 700, 100) + ridge(canvas, middle, 92, 130, 16) + ridge(canvas, near, 46, 170, 20)
  );
}

function skyline(canvas: Canvas) {
  const { height, mood, random } = canvas;
  const far = across(canvas, 52, (x) => {
    // At most 220, the height of the rectangle below, so that no tower ends above the bottom edge.
    // The nearer row keeps to the same rule with 150.
    const top = height - random.integer(120, 220);
    return `<rect x="${x - 20}" y="${top}" width="46" height="220" rx="4" fill="${mood.far}"/>`;
  });
  const near = across(canvas, 76, (x) => {
    const top = height - random.integer(80, 150);
    return `<rect x="${x}" y="${top}" width="60" height="150" rx="4" fill="${mood.middle}"/>
      <path d="M${x + 18} ${top + 14}v120m24 0v-120" stroke="${mood.light}" stroke-width="9" stroke-dasharray="9 13" opacity=".7"/>`;
  });
  return far + near + ground(canvas, mood.near, 40);
}

function terminal(canvas: Canvas) {
  const { width, height, mood } = canvas;
  // The tower's foot ends 70 points above the bottom; the vaults, painted later and at least 100
  // points high, cover it.
  const tower = `<path transform="translate(${width * 0.86} ${height - 250})" fill="${mood.middle}" d="M-2-26h4V0h30l-10 40H12l6 140h-36l6-140h-10l-10-40h30z"/>`;
  const vaults = across(
    canvas,
    120,
    (x) =>
      `<path d="M${x - 60} ${height}v-100q60-56 120 0v100z" fill="${mood.middle}"/>
     <path d="M${x - 44} ${height - 76}h90" stroke="${mood.light}" stroke-width="34" stroke-dasharray="18 5" opacity=".65"/>`,
  );
  const runway = `<path d="M0 ${height - 21}h${width}" stroke="#fff" stroke-width="4" stroke-dasharray="34 26" opacity=".7"/>`;
  return ridge(canvas, mood.far, 150, 760, 70) + tower + vaults + ground(canvas, mood.near, 44) + runway;
}

/**
 * A seed picks by position, so adding, removing or moving an entry gives existing seeds other
 * landscapes.
 */
export const LANDSCAPES = [hills, sea, skyline, terminal];
