/*
 * Confirms that a travel document is stored and gives the choice between returning to the
 * airline's app and staying. The component keeps no state: it passes the card data on to
 * StoredView, and each button calls the caller's callback. The texts and the address of the
 * airline link follow the current locale, so a language change renders them anew.
 */
import { memo } from 'react';
import type { CredentialDisplay } from '../cards/credentialDisplay';
import { CustomButton } from '../components/CustomButton';
import { getParticipatingAirlinesUrl, InlineLink } from '../components/InlineLink';
import { Message } from '../components/Message';
import { PageFooter } from '../components/WalletPage';
import { Description } from '../components/WalletText';
import { useLocale } from '../texts/locale';
import { useT } from '../texts/translate';
import { StoredView } from './StoredView';

interface Props {
  displayData: CredentialDisplay;
  onBackToAirline(): void;
  onStayExplore(): void;
}

export const StoreTravelDocumentsAirline = memo(function StoreTravelDocumentsAirline({
  displayData,
  onBackToAirline,
  onStayExplore,
}: Props) {
  const t = useT();
  const { locale } = useLocale();

  // Passed as the footer and not as a child, so StoredView places the buttons after the page body,
  // yet still inside the view that fades in.
  const buttons = (
    <PageFooter>
      <CustomButton variant="secondary" onPressed={onBackToAirline}>
        {t('backToAirlineApp')}
      </CustomButton>
      <CustomButton variant="secondary" onPressed={onStayExplore}>
        {t('stayExploreTarvo')}
      </CustomButton>
    </PageFooter>
  );

  return (
    <StoredView displayData={displayData} extraTopPadding={0} footer={buttons}>
      <Message title={t('travelDocumentStored')} />
      <Description>
        {t('documentStoredSecurelyPart1')}{' '}
        <InlineLink url={getParticipatingAirlinesUrl(locale)}>{t('participatingAirlines')}</InlineLink>
        {t('documentStoredSecurelyPart2')}
      </Description>
    </StoredView>
  );
});
