/*
 * Introduces the adding of a travel document: artwork, a short list of the steps ahead and a
 * footer with the privacy link and the buttons. The page starts nothing by itself and reports
 * presses through `onScan` and `onLater`. Its caller holds the busy state and decides through
 * `onLater` whether the user may put the scan off.
 */
import { getPlatformPageUrl } from '@tarvo/wallet-core';
import { View } from 'react-native';
import { Icons } from '../assets/Assets';
import { Images } from '../assets/Images';
import { Artwork } from '../components/Artwork';
import { CustomButton } from '../components/CustomButton';
import { InlineLink } from '../components/InlineLink';
import { Message } from '../components/Message';
import { PageBody, type PageExit, WalletPage } from '../components/WalletPage';
import { WalletText } from '../components/WalletText';
import { useLocale } from '../texts/locale';
import { useT } from '../texts/translate';
import { useTheme } from '../theme/theme';

/**
 * `as const` keeps each `text` a literal type, so the compiler can check it as a text key. The
 * text is also the React key of its row, so two steps must not share one.
 */
const STEPS = [
  { text: 'step1ScanTravelDocument', Icon: Icons.Fill.Passport },
  { text: 'step2TakeLivePhoto', Icon: Icons.Bold.FaceId },
] as const;

interface ScanPageProps {
  exit: PageExit;
  isBusy: boolean;
  onScan(): void;
  /**
   * Without this callback the footer has no button for later.
   */
  onLater?(): void;
}

export function ScanPage({ exit, isBusy, onScan, onLater }: ScanPageProps) {
  const t = useT();
  // The privacy page's address depends on the language, so the locale is needed here besides `t`.
  const { locale } = useLocale();
  const { colors } = useTheme().theme;

  // The explicit `{' '}` keeps a blank between the sentence and the link, as JSX drops whitespace
  // that contains a line break. While `isBusy` is set, the later button is disabled, so the user
  // cannot put off a scan that is already starting.
  const footer = (
    <>
      <WalletText variant="note" color="textNeutralSecondary" isCentred>
        {t('byProceedingIAgree')}{' '}
        <InlineLink url={getPlatformPageUrl('privacy', locale)}>{t('privacyPolicy')}</InlineLink>
      </WalletText>
      <CustomButton isBusy={isBusy} onPressed={onScan}>
        {t('startScanning')}
      </CustomButton>
      {onLater && (
        <CustomButton variant="secondary" isDisabled={isBusy} onPressed={onLater}>
          {t('later')}
        </CustomButton>
      )}
    </>
  );

  return (
    <WalletPage title={t('addTravelDocument')} exit={exit} footer={footer}>
      <PageBody>
        <Artwork source={Images.TarvoDwAddTravelDocument} />
        <Message title={t('addYourTravelDocument')} message={t('storeYourTravelDocumentOnce')} />
        <View
          style={{
            gap: 12,
            padding: 16,
            borderRadius: 8,
            backgroundColor: colors.backgroundNeutralSecondary,
          }}
        >
          <WalletText variant="strong">{t('itTakesOneMinuteToAdd')}</WalletText>
          {STEPS.map(({ text, Icon }) => (
            <View key={text} style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
              <Icon width={24} height={24} color={colors.iconBrandDefault} />
              <WalletText>{t(text)}</WalletText>
            </View>
          ))}
        </View>
        <WalletText variant="note" color="textNeutralSecondary">
          {t('onlyStoreOwnDocument')}
        </WalletText>
      </PageBody>
    </WalletPage>
  );
}
