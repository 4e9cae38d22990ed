/*
 * Checks which map request a link turns into.
 */
import { mapRequestOf } from './mapLink';

// Without a type the `mapId` goes out unsplit as a category; a POI link without ids gives an empty
// list.
test.each([
  [{ type: 'Brand ID', mapId: 'b1' }, { brandId: 'b1' }],
  [{ type: 'POI ID', mapId: 'p1,p2' }, { poiIds: ['p1', 'p2'] }],
  [{ type: 'POI ID' }, { poiIds: [] }],
  [{ mapId: 'a,b' }, { poiCategory: 'a,b' }],
])('the map link %j asks the map for %j', (link, request) => {
  expect(mapRequestOf(link)).toEqual(request);
});
