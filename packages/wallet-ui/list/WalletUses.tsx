/*
 * Draws the introductory parts of the document list: an invitation for an empty wallet, and a
 * section on bag drop and departure tax that is shown with or without documents. Some pictures
 * exist once per language, and a suffix derived from the current locale picks the right one.
 */
import { Images } from '../assets/Images';
import { Artwork } from '../components/Artwork';
import { Message } from '../components/Message';
import { Description, WalletText } from '../components/WalletText';
import { useLocale } from '../texts/locale';
import { languageOf, useT } from '../texts/translate';

/**
 * The keys must cover what `languageOf` returns, and a suffix completes a picture's name:
 * `zh-Hant` leads to `TarvoDwBannerTC`. `as const` keeps the suffixes literal, so that the
 * compiler can check the composed names against `Images`.
 */
const PICTURE_SUFFIXES = { en: 'EN', 'zh-Hant': 'TC', 'zh-Hans': 'TS' } as const;

const usePictureSuffix = () => PICTURE_SUFFIXES[languageOf(useLocale().locale)];

export function Invitation() {
  const t = useT();
  const suffix = usePictureSuffix();
  return (
    <>
      <Artwork source={Images[`TarvoDwBanner${suffix}`]} />
      <Message title={t('noTravelDocumentYet')} message={t('storeYourTravelDocumentsOnYourDevice')} />
      <Description>{t('storeYourTravelDocumentsOnYourDeviceOneTab')}</Description>
    </>
  );
}

/** What a stored document is good for. */
export function WalletUses() {
  const t = useT();
  const suffix = usePictureSuffix();
  return (
    <>
      <WalletText role="heading" variant="heading">
        {t('mobileCheckInAndSmartphoneBagDrop')}
      </WalletText>
      <Artwork source={Images.TarvoDwSmartphoneExpressBagDrop} />
      <WalletText color="textNeutralSecondary">
        {t('enjoyAFasterWayToDropOffYourBagWith')}
        {t('smartphoneExpressBagDrop')}
      </WalletText>
      <Artwork source={Images[`TarvoDwAirPassengerDepartureTax${suffix}`]} />
      <WalletText color="textNeutralSecondary">
        {t('comingSoonExpressBagDropAndDepartureTaxRefunds')}
      </WalletText>
    </>
  );
}
