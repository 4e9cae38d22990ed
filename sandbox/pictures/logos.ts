/*
 * Draws brand logos, airline tail fins and menu icons as whole SVG images. A logo's colours and
 * shapes are picked by a generator seeded with the name, so a name keeps its look as long as the
 * lists and the order of the picks stay the same. Icons involve no chance.
 */
import { seededRandom } from '../frame/random';
import { INKS, type Ink, LIVERIES } from './palette';
import { drawSubject, type Subject, svg } from './subject';

/**
 * Outlines on a 240 by 240 square. The circle's arc ends .01 beside its start, because SVG leaves
 * out an arc whose two ends coincide.
 */
const BADGES = [
  'M120 16a104 104 0 1 0 .01 0z',
  'M120 10l96 55v110l-96 55-96-55V65z',
  'M120 14l92 28v80c0 54-40 88-92 106-52-18-92-52-92-106V42z',
  'M28 218V112a92 92 0 0 1 184 0v106z',
  'M22 22h116a80 80 0 0 1 80 80v116H102a80 80 0 0 1-80-80z',
];

export function drawBrandLogo(subject: Subject, brand: string) {
  const random = seededRandom(brand);
  const { ground, mark } = random.pick(LIVERIES);
  const badge = random.pick(BADGES);
  // The inner outline is the badge at nine tenths; moving it by 12 keeps the centre in place, as
  // 120 × .9 + 12 = 120.
  return svg(
    240,
    240,
    `<path d="${badge}" fill="${ground}"/>
    <path d="${badge}" transform="translate(12 12) scale(.9)" fill="none" stroke="${mark}" stroke-width="3" opacity=".6"/>
    ${drawSubject(subject, { x: 120, y: 120, size: 108, ink: mark, weight: 1.8 })}`,
  );
}

const FIN = 'M6 216 136 32q6-8 16-8h74q8 0 6 8l-40 184z';
const EMBLEMS: Subject[] = [
  'bird',
  'feather',
  'sun',
  'star',
  'flower',
  'leaf',
  'mountain',
  'compass',
  'crown',
  'moon',
  'wind',
  'gem',
];
/**
 * These reach beyond the fin, and the clip path in `drawAirlineLogo` cuts them to its outline.
 */
const STRIPES = [
  'M0 186h240v14H0z',
  'M0 216q120-70 240-30v16q-120-36-200 14z',
  'M0 176h240v8H0zm0 16h240v8H0z',
  'M22 216 160 20h14L36 216z',
];

export function drawAirlineLogo(airline: string) {
  // The prefix gives an airline its own sequence, apart from that of a brand with the same name.
  const random = seededRandom(`airline ${airline}`);
  const { ground, mark } = random.pick(LIVERIES);
  return svg(
    240,
    240,
    `<clipPath id="fin"><path d="${FIN}"/></clipPath><path d="${FIN}" fill="${ground}"/>
    <path d="${random.pick(STRIPES)}" fill="${mark}" clip-path="url(#fin)"/>
    ${drawSubject(random.pick(EMBLEMS), { x: 158, y: 116, size: 80, ink: mark, weight: 2.4 })}`,
  );
}

/** With the margin of the app's own menu icons, among which it may stand. */
export const drawIcon = (subject: Subject, ink: Ink) =>
  svg(96, 96, drawSubject(subject, { x: 48, y: 48, size: 68, ink: INKS[ink], weight: 1.75 }));
