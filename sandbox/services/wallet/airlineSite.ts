/*
 * Renders an airline's check-in page, which opens the wallet's flows in the app and lists the
 * documents shared so far. Links and presentations are read on each request, so reloading the page
 * shows newly received documents.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { pageLayout } from '../../frame/pageLayout';
import { siteOrigin } from '../../frame/sites';
import { airlineLinks } from './links';
import { presentations } from './platform';

function linkButtons() {
  const links = airlineLinks();
  const buttons = [
    ['Import from Tarvo', links.import, ''],
    ['Save my passport to Tarvo', links.save, ''],
    ['Import: expired request', links.expiredImport, 'secondary'],
    ['Import: unknown airline', links.unknownAirlineImport, 'secondary'],
    ['Save: expired offer', links.expiredSave, 'secondary'],
    ['Save: unknown airline', links.unknownAirlineSave, 'secondary'],
  ];
  // The link is itself a URL, so it must be encoded to stay whole within the `link` parameter;
  // otherwise an `&` in it would end the value early.
  return buttons.map(
    ([label, link = '', look]) =>
      html`<a class="button ${look}" href="${siteOrigin('app')}/?link=${encodeURIComponent(link)}">${label}</a>`,
  );
}

function receivedDocuments() {
  if (presentations().length === 0) return html`<p class="note">Nothing has been shared yet.</p>`;
  // The portrait is split off to be shown as an image, and the remaining claims are listed as name
  // and value, whichever ones were shared.
  return presentations().map(
    ({ claims: { portrait, ...texts } }) =>
      html`<img src="${portrait}" alt="Photo" style="width: 70px" />
        <ul>${Object.entries(texts).map(([name, value]) => html`<li>${name}: ${value}</li>`)}</ul>`,
  );
}

/** An airline's check-in: it starts the wallet's flows, and shows what it has received. */
export const airlineSite = new Hono().get('/', (context) =>
  context.html(
    pageLayout(
      { site: 'Zumo Air', title: 'Check-in: travel document' },
      html`${linkButtons()}<h2>Received</h2>${receivedDocuments()}`,
    ),
  ),
);
