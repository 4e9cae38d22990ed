import { AccessibilityInfo, Platform } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { textsOf } from '../../soundness/seen';
import type { Box } from './boxes';

/** React Native hands on an `aria-label` for these alone. A window has no name on a phone. */
const NAMED_BY_ARIA = ['View', 'Text', 'TextInput', 'Image', 'Modal'];
const UNKNOWN_TO_IOS = ['menuitem', 'slider', 'tab'];

const wordsOf = (element: TestInstance) => textsOf(element).join('').trim();

const isControl = ({ type, props }: TestInstance) =>
  /Switch$|^TextInput$/.test(type) ||
  (props.accessible !== false && Boolean(props.onClick ?? (type === 'Text' && props.onPress)));

/** A screen reader and a native test driver find only the outer one. */
function isWithinAnother({ element, parent }: Box) {
  if (!element || !isControl(element)) return false;
  let frame = parent;
  while (frame && frame.element?.props.accessible !== true) frame = frame.parent;
  return frame !== undefined;
}

const partsOf = ({ children }: Box): Box[] => children.flatMap((child) => [child, ...partsOf(child)]);

/** An identifier on a part that says all that the control says is meant for the control. */
function isIdentifiedWithin(box: Box) {
  const { element } = box;
  if (!element || !isControl(element) || element.props.testID) return false;
  return partsOf(box).some(
    (part) => part.element?.props.testID && wordsOf(part.element) === wordsOf(element),
  );
}

function isNameless({ type, props }: TestInstance) {
  const needsName = type.endsWith('Switch') || props['aria-label'];
  return needsName && !props.accessibilityLabel && !NAMED_BY_ARIA.includes(type);
}

/** An alert is told by its text, a sheet by its name. */
function isUnspoken(element: TestInstance) {
  const { role, 'aria-label': name } = element.props;
  const { calls } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock;
  const words = { alert: wordsOf(element), dialog: name }[String(role)];
  return words !== undefined && !calls.some(([text]) => words.includes(text.trim()));
}

const holdsPages = (box: Box): boolean =>
  box.element?.type === 'RNSScreenStack' || box.children.some(holdsPages);

/** A finger cannot reach the page beneath a sheet, but a screen reader could. */
function leavesPageInReach(box: Box) {
  if (box.element?.props.role !== 'dialog') return false;
  for (let frame = box; frame.parent; frame = frame.parent) {
    const others = frame.parent.children.filter((other) => other !== frame);
    if (others.some((other) => !other.element?.props['aria-hidden'] && holdsPages(other))) return true;
  }
  return false;
}

/** What someone who cannot see the phone would miss. */
export function speechFlawsIn(box: Box) {
  const { element } = box;
  if (!element) return [];
  const { role, accessibilityRole } = element.props;
  const flaws: Record<string, unknown> = {
    'is a control within another': isWithinAnother(box),
    'bears its identifier on a part': isIdentifiedWithin(box),
    'has no name on a phone': isNameless(element),
    'has a role that iOS does not know':
      Platform.OS === 'ios' && UNKNOWN_TO_IOS.includes(role ?? accessibilityRole),
    'comes up unheard': isUnspoken(element),
    'leaves the page beneath within reach': leavesPageInReach(box),
  };
  return Object.keys(flaws).filter((flaw) => flaws[flaw]);
}
