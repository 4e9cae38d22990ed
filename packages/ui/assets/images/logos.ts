import { picture } from './accessors';

/** Marks and badges. */
export const LOGOS = {
  'AddToWallet/Android_en': picture(120, 120, () => require('./logos/add-to-wallet-android.svg')),
  'AddToWallet/iOS_en': picture(120, 120, () => require('./logos/add-to-wallet-ios.svg')),
  'AMEXLogo/AMEXLogo': picture(120, 120, () => require('./logos/card-silver.svg')),
  'AppIcon-acc/High_Res_icon_-_ACC': picture(120, 120, () => require('./logos/app-icon.svg')),
  'AppIcon-dev/High_Res_icon_-_DEV': picture(120, 120, () => require('./logos/app-icon.svg')),
  'AppIcon-test/High_Res_icon_-_TEST': picture(120, 120, () => require('./logos/app-icon.svg')),
  'AppIcon/High_Res_icon': picture(120, 120, () => require('./logos/app-icon.svg')),
  'buttonCreditcardDeactive/buttonCreditcardDeactive': picture(120, 120, () => require('./logos/card-blue.svg')),
  'buttonOctopusDeactive/buttonOctopusDeactive': picture(120, 120, () => require('./logos/card-transit.svg')),
  'icTarvoRewardsLogo/icTarvoRewardsLogo': picture(120, 120, () => require('./logos/vairo-rewards.svg')),
  'logoSplash/logoSplash': picture(120, 120, () => require('./logos/tarvo-white.svg')),
  'mastercardLogo/mastercardLogo': picture(120, 120, () => require('./logos/card-red.svg')),
  'octopusCardLogo/octopusCardLogo': picture(120, 120, () => require('./logos/card-transit.svg')),
  'qvxSplash/qvxSplash': picture(120, 120, () => require('./logos/tarvo.svg')),
  'SplashScreenBottom/splash_screen_award': picture(120, 120, () => require('./logos/award.svg')),
  'splashScreenVelmoraLogo/splashScreenVelmoraLogo': picture(120, 120, () => require('./logos/tarvo.svg')),
  'Tab_bar/icTarvoTabBar/NavigationBarButton': picture(120, 120, () => require('./logos/tab-bar-button.svg')),
  'unionPayLogo/unionPayLogo': picture(120, 120, () => require('./logos/card-green.svg')),
  'visaLogo/visaLogo': picture(120, 120, () => require('./logos/card-blue.svg')),
};
