import { expect, test } from './support/test';

const TRUNK = { id: '200000000001', name: 'Trunk', style: 'LGP_BUSINESS_TAG', deviceName: 'LGP-0001' };

test('a link opens the health check of a Pro tag, and refuses a basic one', async ({ app, page }) => {
  await app.launch({ member: 'mira' });
  await app.expectRoute('Home');

  await app.openLink('tarvo://luggopro/healthcheck/100000000002');
  await expect(page.getByText('Something went wrong when connecting Luggo Pro')).toBeVisible();
  await app.expectRoute('Home');

  await app.openLink(`tarvo://luggopro/healthcheck/${TRUNK.id}`);
  await page.getByRole('button', { name: 'Perform Health Check' }).click();
  await expect(page.getByText('8/8 PASSED')).toBeVisible();
  await app.back();
  await app.expectRoute('Home');
});

test('a tag is updated, and reports its new version once paired again', async ({ app, page }) => {
  await app.launch({ member: 'mira', os: 'ios', phone: { 'bluetooth.connected': [TRUNK.deviceName] } });
  await app.navigate('LuggoProSoftwareUpdateScreen');
  await expect(page.getByText('Version 1.0.0')).toBeVisible();

  await page.getByRole('button', { name: 'Update', exact: true }).click();
  await page.getByRole('button', { name: 'Proceed' }).click();
  await expect(page.getByText('Trunk software successfully updated to version 1.2.0')).toBeVisible({
    timeout: 20_000,
  });

  await app.navigate('LuggoProBluetoothPairingScreen', {
    from: 'LuggoProSoftwareUpdateScreen',
    targetedLuggo: TRUNK,
  });
  await expect(page.getByText('Version 1.2.0 - Up to date')).toBeVisible();
});

test('a linked tag keeps the terms from being revoked, and leads to the tag centre', async ({
  app,
  page,
}) => {
  await app.launch({ member: 'mira' });
  await app.navigate('ContentfulTncScreen', { id: 'tc_luggo' });
  await page.getByRole('button', { name: 'Revoke consent' }).click();
  await page.getByRole('button', { name: 'Go to Luggo Center' }).click();

  await expect(page.getByTestId(/luggoItem_name/)).toHaveText(['Weekender', 'backpack']);
  await expect(page.getByRole('dialog')).toBeHidden();
  await app.back();
  await app.expectRoute('Home');
});
