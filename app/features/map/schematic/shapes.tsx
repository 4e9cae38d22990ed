/*
 * Provides the SVG pieces of the plan, in plan units. Block and Pin place their text through
 * Label, and Blocks repeats Block over a table from layout. Aircraft and Pin are drawn around
 * their own origin and then moved into place by a transform.
 */
import { COLORS } from '@tarvo/ui/tokens/colors';
import { Circle, Ellipse, G, Path, Rect, Text } from 'react-native-svg';
import { type Box, centreOf, type Point } from './layout';

export const INKS = {
  outline: '#B4BFD1',
  aircraft: '#A3B0C6',
  road: '#CBD2DE',
  service: '#DCE9F7',
  shop: '#D9D3F2',
  dining: '#FBDDC4',
  control: '#D7EBDD',
};

interface LabelProps extends Point {
  text: string;
  color?: string;
  size?: number;
}

/** Centred on its point. */
export function Label({ x, y, text, color = COLORS.darkBlue, size = 11 }: LabelProps) {
  // SVG text is placed by its baseline, so 0.35 of the size lowers a line until it looks centred.
  // Lines are 1.2 sizes apart around the middle: at size 11, one line shifts by 3.85, and two by
  // -2.75 and 10.45.
  const lines = text.split('\n');
  return lines.map((line, index) => (
    <Text
      key={line}
      x={x}
      y={y + size * (0.35 + 1.2 * (index - (lines.length - 1) / 2))}
      fill={color}
      fontFamily="sans-serif"
      fontSize={size}
      fontWeight="500"
      textAnchor="middle"
    >
      {line}
    </Text>
  ));
}

/**
 * Corners grow with the height up to 8: a belt 18 high gets 3.6, a car park 62 high gets 8.
 */
export function Block({ box, fill, text }: { box: Box; fill: string; text?: string }) {
  const { x, y, width, height } = box;
  return (
    <>
      <Rect x={x} y={y} width={width} height={height} rx={Math.min(8, height / 5)} fill={fill} />
      {text !== undefined && <Label {...centreOf(box)} text={text} />}
    </>
  );
}

/** Without a `textOf` the blocks are blank. */
export function Blocks(props: { boxes: Box[]; fill: string; textOf?(index: number): string | undefined }) {
  return props.boxes.map((box, index) => (
    <Block key={`${box.x},${box.y}`} box={box} fill={props.fill} text={props.textOf?.(index)} />
  ));
}

/**
 * The nose points up the plan at y -12, so a heading of 0 is north.
 */
const AIRCRAFT =
  'M0-12c1.5 0 2 2 2 4v4l9 6v2l-9-3v6l3 3v2l-5-1.5-5 1.5v-2l3-3v-6l-9 3v-2l9-6v-4c0-2 .5-4 2-4z';

export function Aircraft({ x, y, heading }: Point & { heading: number }) {
  // The rotation applies before the move. The other way round, the aircraft would swing about the
  // plan's corner.
  return (
    <G transform={`translate(${x} ${y}) rotate(${heading})`}>
      <Path d="M0-12v-8" stroke={INKS.outline} strokeWidth={3} />
      <Path d={AIRCRAFT} fill={INKS.aircraft} />
    </G>
  );
}

/** Its tip stands just above the point, so that a number drawn there stays legible. */
export function Pin({ x, y, sign }: Point & { sign?: string }) {
  // The halo's offset of 5 cancels the lift, so it is centred on the point itself. A missing or
  // empty sign gives a dot.
  return (
    <G transform={`translate(${x} ${y - 5})`}>
      <Circle cy={5} r={16} fill={COLORS.yellow} opacity={0.22} />
      <Ellipse rx={4} ry={1.5} fill={COLORS.darkBlue} opacity={0.3} />
      <Path
        d="M0 0C-4-7-11-11-11-19a11 11 0 0 1 22 0C11-11 4-7 0 0z"
        fill={COLORS.yellow}
        stroke={COLORS.darkBlue}
        strokeWidth={1.5}
      />
      {sign ? (
        <Label x={0} y={-19} text={sign} size={sign.length > 2 ? 9 : 12} />
      ) : (
        <Circle cy={-19} r={4} fill={COLORS.darkBlue} />
      )}
    </G>
  );
}
