/*
 * Tests the transport search through the sandbox's HTTP interface, with the clock set to noon on a
 * fixed day before each test, since the results depend on the current time.
 */
import { sandbox } from '@tarvo/testing/sandbox';
import { airportMoment } from '../../frame/airportClock';
import { setClock } from '../../frame/clock';

async function search(body: object) {
  const headers = { 'Content-Type': 'application/json' };
  const response = await sandbox.call('api/transport/search', {
    method: 'POST',
    headers,
    body: JSON.stringify(body),
  });
  return (await response.json()).data;
}

beforeEach(() => setClock(airportMoment('2031-05-10', '12:00')));

// After noon K5 still has seven departures and eight arrivals that day, so six fit on the one date
// and `viewMore` is true.
test('a search gives the next six matches of each kind', async () => {
  expect(await search({ coaches: { routes: ['K5'] } })).toMatchObject({
    coaches: { data: Array(6).fill({ routeCode: 'K5', displayDate: '2031-05-10' }), viewMore: true },
    ferries: { data: [], viewMore: false },
  });
});

// ZQ operates none of the ferry routes, so these matches can only come from code shares.
test('a partner finds the ferries on which it holds a code share', async () => {
  const { ferries } = await search({ ferries: { agents: ['ZQ'] } });
  expect(ferries.data).toMatchObject(Array(6).fill({ codeShareFerries: [{ codeShareAgent: 'ZQ' }] }));
});
