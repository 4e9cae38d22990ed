import { sumBy } from 'es-toolkit';
import { INKS } from './palette';
import { drawScene, SHAPES, type Shape } from './scene';
import { type Subject, svg } from './subject';

const TEXT_SHARE_OF_WIDTH = 0.085;
const BAND_HEIGHT = 100;
const MARGIN = 24;

/** In font sizes: Chinese, Japanese and Korean characters are square, Latin ones about half as wide. */
const widthOf = (text: string) => sumBy([...text], (character) => (character > '\u2E7F' ? 1 : 0.52));

/** A scene over a band with its headline, for the places where the app shows a picture without any text. */
export function drawPoster(subject: Subject, headline: string, shape: Shape) {
  const { width, height } = SHAPES[shape];
  const fontSize = Math.floor(
    Math.min(width * TEXT_SHARE_OF_WIDTH, (width - 2 * MARGIN) / widthOf(headline)),
  );

  return svg(
    width,
    height,
    `<g transform="translate(0 ${-BAND_HEIGHT / 4})">${drawScene(subject, subject, shape)}</g>
    <rect y="${height - BAND_HEIGHT}" width="${width}" height="${BAND_HEIGHT}" fill="#fff"/>
    <text x="${width / 2}" y="${height - BAND_HEIGHT / 2}" dy=".35em" text-anchor="middle" font-family="Roboto, sans-serif" font-size="${fontSize}" font-weight="700" fill="${INKS.darkBlue}">${headline}</text>`,
  );
}
