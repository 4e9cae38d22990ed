import { PAYMENT_FORM_URL } from '@tarvo/core/domains/booking/payment';
import { simulatedWebPage } from '@tarvo/platform/webView/index.web';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sendToSandbox } from './sandbox';

// Steps that the tests of the car park and valet bookings share.

export const type = async (testID: string, text: string) =>
  fireEvent.changeText(await screen.findByTestId(testID), text);

export const seen = async (text: string | RegExp) =>
  expect(await screen.findAllByText(text)).not.toHaveLength(0);

/** Plays the gateway's pages, and gives the address that they send the payer back to. */
export async function atGateway(answer: { choice: string; card?: string }) {
  await waitFor(() => expect(simulatedWebPage.props()).toBeDefined());
  const post = async (url: string, body?: string) =>
    (await sendToSandbox(new Request(url, { method: 'POST', body }))).text();
  // The screens below the payment page go on meanwhile.
  return act(async () => {
    const cardPage = await post(PAYMENT_FORM_URL, simulatedWebPage.props()?.source.body);
    const action = new URL(/action="([^"]+)"/.exec(cardPage)?.[1] ?? '', PAYMENT_FORM_URL);
    const lastPage = await post(action.href, String(new URLSearchParams(answer)));
    return /class="button" href="([^"]+)"/.exec(lastPage)?.[1]?.replaceAll('&amp;', '&') ?? '';
  });
}

export const visit = (url: string) => act(async () => void simulatedWebPage.visit(url));
export const pay = () => atGateway({ choice: 'pay', card: '4111 2200 0000 1234' });

/** Lets the hold's countdown run out at its next tick. */
export function expire() {
  const realNow = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => realNow() + 901_000);
}
