import { Element, isDomElement } from '@native-html/render';

/** A cell, or the part of one that reaches down into a later row. */
interface Slot {
  element: Element;
  start: number;
  columns: number;
  /** How many rows it still takes, its own included. */
  rows: number;
}

/** What browsers allow. */
const MAX_SPAN = 1000;

/** A short text can span so many rows that drawing them all would freeze the app. */
const MAX_CELLS = 10_000;

const childrenNamed = (parent: Element, ...names: string[]) =>
  parent.children.filter(isDomElement).filter(({ name }) => names.includes(name));

const spanOf = (text = '') => Math.min(Math.max(Number.parseInt(text, 10) || 1, 1), MAX_SPAN);

function placeCells(row: Element, above: Slot[]): Slot[] {
  const reachingDown = above
    .filter(({ rows }) => rows > 1)
    .map((slot) => ({ ...slot, element: new Element(slot.element.name, {}), rows: slot.rows - 1 }));
  let column = 0;
  const own = childrenNamed(row, 'td', 'th').map((element) => {
    for (const { start, columns } of reachingDown) {
      if (start <= column && column < start + columns) column = start + columns;
    }
    const { colspan, rowspan } = element.attribs;
    const slot = { element, start: column, columns: spanOf(colspan), rows: spanOf(rowspan) };
    column += slot.columns;
    return slot;
  });
  return [...reachingDown, ...own].sort((one, other) => one.start - other.start);
}

/**
 * The cells of a row share its width, so a table's rows line up only if all have the same columns: this adds the cells
 * that a short row lacks, and those that a cell from above takes. "width" is then a cell's share in percent, and
 * "rowspan" the number of rows that it still takes.
 */
export function alignColumns(table: Element) {
  const rows = childrenNamed(table, 'thead', 'tbody', 'tfoot', 'tr').flatMap((part) =>
    part.name === 'tr' ? [part] : childrenNamed(part, 'tr'),
  );
  let above: Slot[] = [];
  let cellCount = 0;
  const grid = rows.map((row) => {
    above = placeCells(row, above);
    cellCount += above.length;
    if (cellCount > MAX_CELLS) throw new Error('The table has too many cells');
    return { row, slots: above };
  });
  // A column in which no cell starts has no width of its own: "colspan" is often far more than the table has.
  const starts = [...new Set(grid.flatMap(({ slots }) => slots.map(({ start }) => start)))];

  function sized(element: Element, from: number, to: number, reach = 1) {
    const width = (100 * starts.filter((start) => start >= from && start < to).length) / starts.length;
    element.attribs = { ...element.attribs, width: String(width), rowspan: String(reach) };
    return width > 0 ? [element] : [];
  }

  for (const { row, slots } of grid) {
    let end = 0;
    const cells = slots.flatMap(({ element, start, columns, rows: reach }) => {
      const gap = sized(new Element('td', {}), end, start);
      end = start + columns;
      return [...gap, ...sized(element, start, end, reach)];
    });
    row.children = [...cells, ...sized(new Element('td', {}), end, Number.POSITIVE_INFINITY)];
  }
}
