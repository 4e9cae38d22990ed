import type { LanguageCode } from '@tarvo/api/records';
import { siteHost } from '../frame/sites';
import type { Ink } from './palette';
import type { Shape } from './scene';
import type { Subject } from './subject';

// The port is known only once the sandbox listens: ask for an address while answering, not while loading.
const address = (...parts: string[]) =>
  `//${siteHost('images')}/${parts.map(encodeURIComponent).join('/')}.svg`;

/** A scene that shows `subject`. Each seed gets its own colours and landscape. */
export const picture = (subject: Subject, seed: string = subject, shape: Shape = 'banner') =>
  address('scene', shape, subject, seed);

/** A scene with the title of one of the web site's topics. */
export const poster = (topic: string, shape: Shape, lang: LanguageCode = 'en') =>
  address('poster', shape, lang, topic);

/** The mark of an invented brand. */
export const brandLogo = (subject: Subject, brand: string) => address('brand', subject, brand);

/** A tail fin in the livery of an invented airline. */
export const airlineLogo = (airline: string) => address('airline', airline);

/** A line icon on a clear ground. */
export const iconPicture = (subject: Subject, ink: Ink = 'primary') => address('icon', ink, subject);

/** The same picture as a path on the airport's web site, which is how shop and art data give theirs. */
export const sitePath = (pictureAddress: string) => pictureAddress.replace(/^\/\/[^/]+/, '/pictures');
