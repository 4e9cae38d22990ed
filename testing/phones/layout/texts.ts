import type { TestInstance } from 'test-renderer';
import type { MeasureMode as Mode } from 'yoga-layout/load';
import { flatten, MeasureMode, type Style } from './engine';

/** A stretch of text in one style, or what stands in its line. */
interface Run {
  text: string;
  size: number;
  lineHeight: number;
  spacing: number;
  /** The width of a view among the words. */
  width?: number;
}

/** How wide a letter is on average, and a space, compared with the size of the font. */
const LETTER = 0.52;
const SPACE = 0.25;
/** Chinese, Japanese and Korean characters fill a square. */
const isSquare = (letter: string) => letter > '\u2e7f';

const numberOf = (value: unknown, otherwise: number) => (typeof value === 'number' ? value : otherwise);

function runsOf({ props, children }: TestInstance, inherited: Style): Run[] {
  const style = { ...inherited, ...flatten(props.style) };
  const size = numberOf(style.fontSize, 14);
  const lineHeight = numberOf(style.lineHeight, size * 1.2);
  const spacing = numberOf(style.letterSpacing, 0);
  return children.flatMap((child) => {
    if (typeof child === 'string') return { text: child, size, lineHeight, spacing };
    if (child.type === 'Text') return runsOf(child, style);
    const { width, height } = flatten(child.props.style);
    return { text: '', size, spacing, lineHeight: numberOf(height, 0), width: numberOf(width, 16) };
  });
}

const widthOf = (word: string, { size, spacing }: Run) =>
  [...word].reduce((width, letter) => width + (isSquare(letter) ? size : size * LETTER) + spacing, 0);

/** Breaks a text into lines as a phone does, by an estimate of how wide its letters are. */
export function measureText(text: TestInstance) {
  const runs = runsOf(text, {});
  const mostLines = text.props.numberOfLines || Infinity;

  return (width: number, widthMode: Mode, height: number, heightMode: Mode) => {
    const room = widthMode === MeasureMode.Undefined ? Infinity : width;
    const highest = heightMode === MeasureMode.Undefined ? Infinity : height;
    const lines = [{ width: 0, height: 0 }];
    for (const run of runs)
      for (const word of run.text.split(/(?<=\s)|(?<=[\u2e80-\uffff])/)) {
        const letters = word.trimEnd();
        const wordWidth = run.width ?? widthOf(letters, run);
        let line = lines.at(-1);
        if (!line || (line.width > 0 && line.width + wordWidth > room)) {
          line = { width: 0, height: 0 };
          lines.push(line);
        }
        line.width += wordWidth + (word.length - letters.length) * run.size * SPACE;
        line.height = Math.max(line.height, run.lineHeight);
        if (word.includes('\n')) lines.push({ width: 0, height: run.lineHeight });
      }
    const shown = lines.slice(0, mostLines);
    return {
      width: Math.min(Math.ceil(Math.max(...shown.map((line) => line.width))), room),
      height: Math.min(Math.ceil(shown.reduce((sum, line) => sum + line.height, 0)), highest),
    };
  };
}
