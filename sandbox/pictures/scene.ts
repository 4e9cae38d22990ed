/*
 * Composes a whole SVG scene: sky, landscape, a white disc and the subject on it, painted in that
 * order. One generator, seeded with subject and seed, first picks the mood, then places sun and
 * clouds, and last picks and shapes the landscape. Moving any of these steps changes the pictures
 * of existing seeds.
 */
import { seededRandom } from '../frame/random';
import { type Canvas, LANDSCAPES } from './landscapes';
import { INKS, MOODS } from './palette';
import { drawSubject, type Subject, svg } from './subject';

/**
 * The keys are also part of the picture addresses, so renaming one changes those addresses.
 */
export const SHAPES = {
  banner: { width: 800, height: 450 },
  strip: { width: 1280, height: 400 },
  square: { width: 520, height: 520 },
  card: { width: 520, height: 320 },
  portrait: { width: 600, height: 800 },
};

export type Shape = keyof typeof SHAPES;

export const isShape = (name: string): name is Shape => Object.hasOwn(SHAPES, name);

const cloud = (x: number, y: number, scale: number) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" fill="#fff" opacity=".6" d="M-44 16a16 16 0 0 1 0-32 30 30 0 0 1 54-10 22 22 0 0 1 32 12 15 15 0 0 1 0 30z"/>`;

function sky({ width, height, mood, random }: Canvas) {
  // Sun and large cloud take opposite sides, which leaves the middle to the subject: on an 800
  // point banner they stand at 104 and 696. The small cloud hangs below the sun.
  const [sunSide, cloudSide] = random.chance(0.5) ? [0.13, 0.87] : [0.87, 0.13];
  // Built once for both circles, so that glow and disc share the same random height.
  const sun = `cx="${width * sunSide}" cy="${random.integer(66, 104)}" fill="${mood.light}"`;
  return `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${mood.sky[0]}"/><stop offset="1" stop-color="${mood.sky[1]}"/></linearGradient>
    <rect width="${width}" height="${height}" fill="url(#sky)"/>
    <circle ${sun} r="52" opacity=".3"/><circle ${sun} r="34"/>
    ${cloud(width * cloudSide, random.integer(60, 100), 1)}${cloud(width * sunSide, random.integer(165, 190), 0.65)}`;
}

/** The subject stays in the middle, where it survives any crop. Banners are cropped the most. */
export function drawScene(subject: Subject, seed: string, shape: Shape) {
  const { width, height } = SHAPES[shape];
  const random = seededRandom(`${subject} ${seed}`);
  const canvas = { width, height, random, mood: random.pick(MOODS) };
  const [x, y] = [width / 2, height / 2];
  // A banner gets a smaller disc, 450 × 0.26 = 117, against 520 × 0.31 = 161.2 for a square. The
  // subject's box, 1.3 radii wide, fits inside the disc even at its corners, which lie 0.92 radii
  // out.
  const radius = Math.min(width, height) * (shape === 'banner' ? 0.26 : 0.31);

  return svg(
    width,
    height,
    `${sky(canvas)}${random.pick(LANDSCAPES)(canvas)}
    <circle cx="${x}" cy="${y}" r="${radius * 1.14}" fill="#fff" opacity=".3"/>
    <circle cx="${x}" cy="${y}" r="${radius}" fill="#fff"/>
    <circle cx="${x + radius * 0.2}" cy="${y + radius * 0.16}" r="${radius * 0.52}" fill="${canvas.mood.far}" opacity=".3"/>
    ${drawSubject(subject, { x, y, size: radius * 1.3, ink: INKS.darkBlue, weight: 1.15, fill: INKS.yellow })}`,
  );
}
