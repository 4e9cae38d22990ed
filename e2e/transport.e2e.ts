import { expect } from '@playwright/test';
import { test } from './support/test';

test('buses turn round and narrow to districts, and to none where no route goes', async ({ app, page }) => {
  const numbers = page.getByTestId('publicBusCell_routeNumber');
  async function filterOn(section: string, district: string) {
    await page.getByTestId('publicBusCell_filterButton').click();
    await page.getByTestId('filterGroupsScreen_resetButton').click();
    await page.getByTestId(`filterGroupsScreen_${section}_section`).click();
    await page.getByRole('checkbox', { name: district }).click();
    await page.getByTestId('filterGroupsScreen_applyFiltersButton').click();
    await app.expectRoute('PublicBusScreen');
  }

  await app.launch({ link: 'tarvo://localtransport/bus' });
  await filterOn('ardevine', 'Saltgate');
  await expect(numbers).toHaveText(['A12', 'A21', 'E14', 'N5']);
  await page.getByTestId('publicBusCell_toAirport_tab').click();
  await expect(numbers).toHaveText(['A12', 'A21', 'E14']);

  await page.getByTestId('publicBusCell_mapIcon').first().click();
  await expect.poll(app.route).toMatchObject({ name: 'MapScreen', params: { poiIds: ['DepK_1', 'DepK_4'] } });
  await app.back();

  await filterOn('pellomar', 'Far Point');
  await expect(page.getByText('No results found')).toBeVisible();
  await expect(numbers).toHaveCount(0);
  await expect(page.getByText('Times and fares may change')).toBeVisible();
});

for (const os of ['android', 'ios'] as const) {
  test(`the parking charges lead to the map, whose own button leads back, on ${os}`, async ({
    app,
    page,
  }) => {
    await app.launch({ os, link: 'tarvo://carpark/availability', storage: { MAP_LANGUAGE: 'en' } });
    await page.getByTestId('parking_carParkZUMOPrivateCars_tap').click();
    await page.getByTestId('privateCarsCharges_carParkFourMap_icon').click();
    await expect(page.getByRole('tab', { name: 'Transport', selected: true })).toBeVisible();
    // A double press must not close the page underneath too.
    await page
      .getByRole('button', { name: 'Back', exact: true })
      .last()
      .evaluate((button: HTMLElement) => [button.click(), button.click()]);
    await app.expectRoute('ParkingChargingScreen');
  });
}

test('back from a coach returns to its list without a reload', async ({ app, page }) => {
  await app.launch();
  await app.navigate('CoachListScreen');
  await app.expectRoute('CoachListScreen');
  await app.navigate('CoachInfoScreen', { coachInfo: { id: 'unknown' } });
  await page.getByTestId('coachInfoScreen_back_button').click();
  await app.expectRoute('CoachListScreen');
  expect((await app.route())?.params).toEqual({ refetchOnFocus: false });
});
