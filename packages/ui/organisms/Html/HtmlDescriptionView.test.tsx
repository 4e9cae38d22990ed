/*
 * Renders a description and checks its merged tag styles and the address that a pressed link
 * opens.
 */
import { settings } from '@tarvo/settings';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { HtmlDescriptionView } from './HtmlDescriptionView';
import { SHOP_DETAIL_HTML_STYLES } from './htmlStyles';

test("a caller's tag style adds to the default, and a relative link leads to the airport's site", async () => {
  await renderInApp(
    <HtmlDescriptionView
      content={'<p>Open\n daily. <a href="/hours">Hours</a></p>'}
      tagsStyles={SHOP_DETAIL_HTML_STYLES}
    />,
  );
  // SHOP_DETAIL_HTML_STYLES gives p only a colour and a size, so this margin can come only from
  // the default marginVertical of 14.
  expect(screen.getByTestId('p')).toHaveStyle({ marginTop: 14 });
  expect(screen.getByText('Hours')).toHaveStyle({ fontSize: 17, textDecorationLine: 'underline' });

  await fireEvent.press(screen.getByText('Hours'));
  expect(deviceDetails('urlOpener.open')).toEqual([`${settings.content.airportUrl}/hours`]);
});
