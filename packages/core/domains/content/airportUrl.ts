import { settings } from '@tarvo/settings';

/** The operator's web site, without a trailing slash. */
export const AIRPORT_URL = settings.content.airportUrl;

/** Shop and art data give paths on that site, and now and then a whole address. */
export const onAirportSite = (path = '') => (path.startsWith('http') ? path : AIRPORT_URL + path);
