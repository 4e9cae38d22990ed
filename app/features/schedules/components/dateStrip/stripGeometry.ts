export const STRIP_HEIGHT = 48;
export const DAY_BOX_WIDTH = 50;
export const MONTH_LABEL_WIDTH = 25;
export const MONTH_LABEL_PADDING_LEFT = 30;
export const PADDING_RIGHT = 15;

/** Four days and most of a fifth, whose cut edge shows that the strip scrolls. */
const DAYS_IN_VIEW_WIDTH = 235;

export const separatorWidth = (windowWidth: number) =>
  Math.max((windowWidth - MONTH_LABEL_PADDING_LEFT - PADDING_RIGHT - DAYS_IN_VIEW_WIDTH) / 4, 10);

/** Where a day's cell starts. `monthLabelIndex` is the day with a divider before it, or -1. */
export const cellStart = (index: number, gap: number, monthLabelIndex: number) =>
  MONTH_LABEL_PADDING_LEFT +
  index * (DAY_BOX_WIDTH + gap) +
  (monthLabelIndex >= 0 && index > monthLabelIndex ? MONTH_LABEL_WIDTH : 0);
