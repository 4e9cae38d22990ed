/*
 * Draws a schematic plan of one level as SVG. Each level has its own drawing function; the
 * component calls the one asked for, then adds the named areas of that level and finally the pins.
 * Later shapes cover earlier ones, so the order of the elements matters throughout.
 */
import { type Translate, useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { COLORS } from '@tarvo/ui/tokens/colors';
import type { ReactElement } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import * as layout from './layout';
import type { Place } from './places';
import { Aircraft, Block, Blocks, INKS, Label, Pin } from './shapes';

const countFromOne = (index: number) => String(index + 1);

/** The outline is the building drawn once more underneath, a little larger. */
function Building() {
  // The concourse is stroked 34 wide and then 30 wide in white, which leaves a border of 2 on each
  // side. The hall's stroke of 4 lies half outside its rectangle and gives the same 2. Drawing
  // both shapes in one colour before the next keeps a border from crossing the place where they
  // meet.
  return [
    { color: INKS.outline, margin: 4 },
    { color: COLORS.white, margin: 0 },
  ].map(({ color, margin }) => (
    <G key={color} stroke={color}>
      <Path d={layout.CONCOURSE} fill="none" strokeWidth={30 + margin} strokeLinecap="round" />
      <Rect {...layout.MAIN_HALL} rx={14} fill={color} strokeWidth={margin} />
    </G>
  ));
}

const FLOORS: Record<layout.Level, (t: Translate) => ReactElement> = {
  // The aircraft come before the building, which hides whatever part of them reaches under it.
  // Kerb zones are indexed from 0, so the first is labelled 1.
  departures: (t) => (
    <>
      {layout.GATES.map((gate) => (
        <Aircraft key={`${gate.x},${gate.y}`} {...gate} />
      ))}
      <Building />
      <Label x={180} y={132} text={t('map_area_gates')} />
      <Blocks boxes={layout.SHOP_UNITS} fill={INKS.shop} />
      <Label x={95} y={328} text={t('map_area_shops')} />
      <Blocks boxes={layout.DINING_UNITS} fill={INKS.dining} />
      <Label x={265} y={328} text={t('map_area_dining')} />
      <Block box={layout.SECURITY} fill={INKS.control} text={t('map_area_security')} />
      <Blocks
        boxes={layout.CHECK_IN_ISLANDS}
        fill={INKS.service}
        textOf={(row) => layout.CHECK_IN_ROWS[row]}
      />
      <Label x={180} y={403} text={t('map_area_check_in')} />
      <Blocks boxes={layout.KERB_ZONES} fill={INKS.road} textOf={(zone) => t('map_area_zone', zone + 1)} />
    </>
  ),
  // The short stub is drawn first, so that the building covers any overlap. Each transfer desk's
  // key serves as its label.
  arrivals: (t) => (
    <>
      <Path d="M292 260v12" stroke={INKS.outline} strokeWidth={10} />
      <Building />
      {Object.entries(layout.TRANSFER_DESKS).map(([name, desk]) => (
        <G key={name}>
          <Circle cx={desk.x} cy={desk.y} r={12} fill={INKS.service} />
          <Label {...desk} text={name} />
        </G>
      ))}
      <Label x={104} y={224} text={t('map_area_transfer')} />
      <Blocks boxes={layout.BELTS} fill={INKS.dining} textOf={countFromOne} />
      <Label x={180} y={329} text={t('map_area_baggage')} />
      <Block box={layout.SECURITY} fill={INKS.control} text={t('map_area_customs')} />
    </>
  ),
  // The roads are stroked twice along the same path: 20 wide, then a thin white dashed line down
  // the middle.
  ground: (t) => (
    <>
      <Path d={layout.ROADS} stroke={INKS.road} strokeWidth={20} />
      <Path d={layout.ROADS} stroke={COLORS.white} strokeWidth={1.5} strokeDasharray="8 8" />
      <Rect {...layout.TERMINAL_FRONT} rx={14} fill={COLORS.white} stroke={INKS.outline} strokeWidth={2} />
      <Label {...layout.centreOf(layout.TERMINAL_FRONT)} size={14} text={t('map_area_terminal')} />
      <Block box={layout.BUS_TERMINUS} fill={INKS.control} />
      <Label x={91} y={258} text={t('map_area_buses')} />
      <Blocks boxes={layout.BUS_BAYS} fill={COLORS.white} textOf={countFromOne} />
    </>
  ),
};

export function FloorPlan({ level, places }: { level: layout.Level; places: Place[] }) {
  const { t } = useSprintfTranslation();
  const { width, height } = layout.PLAN_SIZE;

  // The view starts 16 units above the plan and is that much taller, so what rises a little over
  // the top edge is not cut off. Places without a spot, or with one on another level, get no pin.
  return (
    <Svg width="100%" height="100%" viewBox={`0 -16 ${width} ${height + 16}`}>
      {FLOORS[level](t)}
      {layout.AREAS.filter((area) => area.level === level).map((area) => (
        <Block key={area.name} box={area} fill={INKS.service} text={t(area.name)} />
      ))}
      {places.map(
        ({ id, spot, sign }) => spot?.level === level && <Pin key={id} x={spot.x} y={spot.y} sign={sign} />,
      )}
    </Svg>
  );
}
