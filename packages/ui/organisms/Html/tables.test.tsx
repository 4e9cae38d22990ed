/*
 * Renders whole tables and compares each drawn row with a short text of its cells, covering short
 * rows and spans over rows and columns.
 */
import { renderInApp } from '@tarvo/testing/render';
import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { HtmlDescriptionView } from './HtmlDescriptionView';

/** Each row's cells as "text:width in percent", with an underscore for each cell that has no line below it. */
function drawnRows() {
  return screen.getAllByTestId('tr').map((row) =>
    row.children
      .map((cell) => {
        if (typeof cell === 'string') return cell;
        // A third of the width is a long fraction with a percent sign, of which parseInt keeps 33.
        const { flexBasis, borderBottomWidth } = StyleSheet.flatten(cell.props.style);
        return `${textOf(cell)}:${Number.parseInt(String(flexBasis), 10)}${borderBottomWidth ? '' : '_'}`;
      })
      .join(' '),
  );
}

const textOf = (node: (typeof screen)['root'] | string | null): string =>
  typeof node === 'string' ? node : (node?.children.map(textOf).join('') ?? '');

// In the last case cells start in columns 0 and 1 only, so a "colspan" of 99 covers both and gives
// 100, while "x" and "0" each count as a span of 1.
test.each([
  ['a short row', '<tr><th>Zone<th>Day<th>Hour<tr><td>A<td>$9', ['Zone:33 Day:33 Hour:33', 'A:33 $9:33 :33']],
  [
    'a cell over two rows',
    '<tr><td rowspan="2">A<td>Day<td>$9<tr><td>Hour<td>$2<tr><td>B<td>Day<td>$8',
    ['A:33_ Day:33 $9:33', ':33 Hour:33 $2:33', 'B:33 Day:33 $8:33'],
  ],
  [
    'a last cell over three rows, past a short one',
    '<tr><td>A<td>Day<td rowspan="3">$9<tr><td>B<tr><td>C<td>Hour',
    ['A:33 Day:33 $9:33_', 'B:33 :33 :33_', 'C:33 Hour:33 :33'],
  ],
  [
    'spans beyond the table, in sections',
    '<thead><tr><th colspan="99">Fares</thead><tbody><tr><td>A<td colspan="x">$9<tr><td rowspan="0">B</tbody>',
    ['Fares:100', 'A:50 $9:50', 'B:50 :50'],
  ],
])('columns line up with %s', async (_case, rows, expected) => {
  await renderInApp(<HtmlDescriptionView content={`<table><caption>Parking</caption>${rows}</table>`} />);
  // The renderer comes through a dynamic import, so the rows can be read only once the caption is
  // there.
  await screen.findByText('Parking', {}, { timeout: 30_000 });
  expect(drawnRows()).toEqual(expected);
});
