import { simulatedKeyboardHeight } from '@tarvo/platform/keyboard/index.web';
import type { TestInstance } from 'test-renderer';
import { textsOf } from '../../soundness/seen';
import type { Box } from './boxes';
import { speechFlawsIn } from './speech';

/** Too small to be seen or pressed. */
const SPECK = 4;

interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

const areaOf = ({ left, top, layout }: Box): Area => ({
  left,
  top,
  right: left + layout.width,
  bottom: top + layout.height,
});

const overlapOf = (one: Area, other: Area): Area => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

const isSpeck = ({ left, top, right, bottom }: Area) => right - left < SPECK || bottom - top < SPECK;

export const nameOf = ({ type, props, children }: TestInstance) =>
  textsOf({ children }).join('').trim() || props['aria-label'] || props.testID || type;

const placeOf = (box: Box): string =>
  (box.element?.props.testID ?? (box.parent && placeOf(box.parent))) || 'the page';

const aboveKeyboard = (page: Area): Area => ({
  ...page,
  bottom: page.bottom - simulatedKeyboardHeight.get(),
});

/** What keeps a finger from it, even after scrolling. */
export function obstacleTo(box: Box) {
  let seen = areaOf(box);
  if (isSpeck(seen)) return `it measures ${box.layout.width} by ${box.layout.height}`;
  for (let frame = box.parent; frame; frame = frame.parent) {
    const { overflow, display } = frame.style;
    if (display === 'none') return `${placeOf(frame)} is hidden`;
    if (frame.element?.type === 'RCTScrollView') seen = areaOf(frame);
    else if (overflow === 'hidden' || overflow === 'scroll') seen = overlapOf(seen, areaOf(frame));
    else if (!frame.parent) seen = overlapOf(seen, aboveKeyboard(areaOf(frame)));
    if (isSpeck(seen)) return `${placeOf(frame)} cuts it off`;
  }
  return undefined;
}

const isHidden = ({ style, element }: Box) =>
  style.display === 'none' ||
  style.opacity === 0 ||
  element?.props['aria-hidden'] ||
  element?.props.importantForAccessibility === 'no-hide-descendants';

const isButton = ({ props }: TestInstance) => [props.role, props.accessibilityRole].includes('button');

function isVanished({ element, layout }: Box) {
  if (!element || (layout.width > 0 && layout.height > 0)) return false;
  return element.type === 'Text' ? textsOf(element).join('').trim() !== '' : isButton(element);
}

const sharesRoom = ({ style }: Box) => Number(style.flexGrow ?? style.flex) > 0;
const startsFromNothing = ({ style }: Box) =>
  Number(style.flex) > 0 || Number.parseFloat(`${style.flexBasis}`) === 0;

/** A phone gives it the limit and then its share of the rest. In a browser the limit is a part of the share. */
function isUneven(box: Box) {
  const { style, parent } = box;
  const isRow = String(parent?.style.flexDirection).startsWith('row');
  const limit = isRow ? (style.minWidth ?? style.maxWidth) : (style.minHeight ?? style.maxHeight);
  const isAlone = (parent?.children.filter(sharesRoom).length ?? 0) < 2;
  return Boolean(limit) && !isAlone && sharesRoom(box) && startsFromNothing(box);
}

const isInSheet = ({ element, parent }: Box): boolean =>
  element?.props.role === 'dialog' || (parent !== undefined && isInSheet(parent));

/** The sheet's own gesture takes the finger from any other scroll view than the gesture library's. */
const isStuck = (box: Box) =>
  box.element?.type === 'RCTScrollView' && !box.element.props.handlerType && isInSheet(box);

/** From iOS 26 on, unless told otherwise. */
const isSwipedAwayAnywhere = ({ element, parent }: Box) =>
  parent?.element?.type === 'RNSScreenStack' && element?.props.fullScreenSwipeEnabled !== 'false';

/** What looks or sounds otherwise than in a browser, or cannot be seen at all. */
export function flawsIn(box: Box): string[] {
  if (isHidden(box)) return [];
  const flaws = box.children.flatMap(flawsIn);
  const note = (flaw: string) =>
    flaws.push(`"${box.element && nameOf(box.element)}" ${flaw} in ${placeOf(box)}`);
  if (isVanished(box)) note('has no size');
  if (isUneven(box)) note('has both a limit and a share of the room');
  if (isStuck(box)) note('drags the sheet instead of scrolling');
  if (isSwipedAwayAnywhere(box)) note('can be swiped away from anywhere');
  for (const flaw of speechFlawsIn(box)) note(flaw);
  return flaws;
}
