import { picture } from './accessors';

/** Marks and badges. */
export const LOGOS = {
  'AddToWallet/Android_en': picture(285, 50, () => require('./logos/add-to-wallet-android.svg')),
  'AddToWallet/iOS_en': picture(130, 40, () => require('./logos/add-to-wallet-ios.svg')),
  'AMEXLogo/AMEXLogo': picture(49, 32, () => require('./logos/card-silver.svg')),
  'AppIcon-acc/High_Res_icon_-_ACC': picture(60, 60, () => require('./logos/app-icon.svg')),
  'AppIcon-dev/High_Res_icon_-_DEV': picture(60, 60, () => require('./logos/app-icon.svg')),
  'AppIcon-test/High_Res_icon_-_TEST': picture(60, 60, () => require('./logos/app-icon.svg')),
  'AppIcon/High_Res_icon': picture(60, 60, () => require('./logos/app-icon.svg')),
  'buttonCreditcardDeactive/buttonCreditcardDeactive': picture(49, 32, () => require('./logos/card-blue.svg')),
  'buttonOctopusDeactive/buttonOctopusDeactive': picture(49, 32, () => require('./logos/card-transit.svg')),
  'icTarvoRewardsLogo/icTarvoRewardsLogo': picture(190, 35, () => require('./logos/vairo-rewards.svg')),
  'logoSplash/logoSplash': picture(100, 50, () => require('./logos/tarvo-white.svg')),
  'mastercardLogo/mastercardLogo': picture(49, 32, () => require('./logos/card-red.svg')),
  'octopusCardLogo/octopusCardLogo': picture(49, 32, () => require('./logos/card-transit.svg')),
  'qvxSplash/qvxSplash': picture(200, 64, () => require('./logos/tarvo.svg')),
  'SplashScreenBottom/splash_screen_award': picture(180, 60, () => require('./logos/award.svg')),
  'splashScreenVelmoraLogo/splashScreenVelmoraLogo': picture(200, 64, () => require('./logos/tarvo.svg')),
  'Tab_bar/icTarvoTabBar/NavigationBarButton': picture(60, 60, () => require('./logos/tab-bar-button.svg')),
  'unionPayLogo/unionPayLogo': picture(49, 32, () => require('./logos/card-green.svg')),
  'visaLogo/visaLogo': picture(49, 32, () => require('./logos/card-blue.svg')),
};
