import { onAirportSite } from './airportUrl';

interface BrandPictures {
  shopFrontImg?: string;
  shopLogoImg?: string;
}

/** The shop front, else the logo, which a card must draw whole. */
export function getBrandImage({ shopFrontImg, shopLogoImg }: BrandPictures) {
  const path = shopFrontImg || shopLogoImg;
  return { url: path ? onAirportSite(path) : undefined, isLogoFallback: Boolean(path) && !shopFrontImg };
}
