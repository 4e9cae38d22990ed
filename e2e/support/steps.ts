import { expect, type Page } from '@playwright/test';
import type { SandboxClient } from './sandboxClient';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/**
 * The flight list's cards, or the one at a position counted from now. While the list is held back until it has
 * moved to now, its rows bear other flights' numbers, but have no role.
 */
export const flightCards = (page: Page, position = '-?\\d+') =>
  page.getByRole('button').and(page.getByTestId(new RegExp(`^flightsListing_flightCard_item_${position}$`)));

/** A departure with code shares, a few hours from now. */
export async function sampleFlight(sandbox: SandboxClient) {
  const samples: { label: string; value: string }[] = await sandbox.read('samples');
  const passes = samples.filter(({ label }) => label.startsWith('Boarding pass'));
  const number = passes[0]?.label.split(' ').at(-1) ?? '';
  return { number, id: `${number}-20261217-D`, codeSharePass: passes[1]?.value ?? '' };
}

/** Their button wakes only once they have been scrolled to the end, which moves while they load. */
export async function acceptTerms(page: Page) {
  const accept = page.getByTestId('tnc_accept_button');
  await expect(async () => {
    await page.getByTestId('tnc_scroll_view').evaluate((view) => {
      view.scrollTop = view.scrollHeight;
    });
    await expect(accept).toBeEnabled({ timeout: 1000 });
  }).toPass();
  await accept.click();
}

/** What the car park and valet journeys both do. */
export function bookingSteps(page: Page) {
  const press = (name: string) => button(page, name).click();
  const dialog = page.getByRole('alertdialog');

  return {
    press,
    text: (words: string) => page.getByText(words).filter({ visible: true }).first(),
    field: (name: string) => page.getByRole('textbox', { name, exact: true }),
    gateway: page.frameLocator('iframe'),
    /** Without a time, the one that the picker offers is kept. */
    async pick(testID: string, date: string, time?: string) {
      await page.getByTestId(testID).click();
      await dialog.getByLabel('Select date').fill(date);
      await press('OK');
      await dialog.getByLabel('Select time').waitFor();
      if (time) await dialog.getByLabel('Select time').fill(time);
      await press('OK');
    },
    async agreeAndProceed() {
      await page.getByRole('switch').nth(0).click();
      await page.getByRole('switch').nth(1).click();
      await press('Proceed');
    },
  };
}
