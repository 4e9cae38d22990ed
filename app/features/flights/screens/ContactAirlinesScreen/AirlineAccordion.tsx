/*
 * Turns a list of airlines into collapsible sections, each with up to three rows: online check-in,
 * phone and website. A row appears only if its value is there, and a section with none of them
 * can't be opened. Presses go up to the caller with the URL or number, so nothing is opened or
 * dialled here. Check-in and website share one handler.
 */
import type { Airline } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { InfoRow as AirlineInfoRow } from '@tarvo/ui/molecules/InfoRow';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { LayoutAnimation } from 'react-native';
import { AirlineCollapsibleSection } from './AirlineCollapsibleSection';

const IDS = TEST_IDS.flightDetailPage.underFlightCard.ContactAirlinesScreen;

interface AirlineAccordionProps {
  /** An airline that is not known has only its flight code. */
  airlines: (Partial<Airline> & { flightCode: string })[];
  onWebsitePress(url: string): void;
  onPhonePress(phoneNumber: string): void;
}

/**
 * LayoutAnimation applies to the next layout change only, so this has to run again at every
 * toggle, before the state changes.
 */
const slideNextLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

export function AirlineAccordion({ airlines, onWebsitePress, onPhonePress }: AirlineAccordionProps) {
  const { t } = useSprintfTranslation();

  // Rows are keyed by position, so that a flight code occurring twice does not clash. The open
  // state therefore belongs to the position, and would stay there if the list were reordered. The
  // empty default for the name keeps the word "undefined" out of the title, and `!!` makes an
  // empty contact string count as missing instead of being rendered.
  return airlines.map(({ flightCode, name = '', squareLogo, checkinPage, phoneNumber, website }, index) => (
    <AirlineCollapsibleSection
      key={index}
      title={`${flightCode}, ${name}`}
      leftIcon={squareLogo?.url ? { uri: normalizeImageURL(squareLogo.url) } : undefined}
      enabled={Boolean(checkinPage || phoneNumber || website)}
      onToggle={slideNextLayout}
      testID={IDS.getContactAirlineInfoItem(index)}
    >
      {!!checkinPage && (
        <AirlineInfoRow
          leftIcon="Flight_Details/icCheckIn/icCheckIn"
          text={t('airline_information_online_checkin')}
          rightIcon="icForwardBlue/icForwardBlue"
          onPress={() => onWebsitePress(checkinPage)}
          testID={IDS.airlineInfoItem.AIRLINE_INFO_ONLINE_CHECKIN_ITEM}
        />
      )}
      {!!phoneNumber && (
        <AirlineInfoRow
          leftIcon="icTelephone30/icTelephone30"
          text={phoneNumber}
          rightIcon="icCallOutBlue/icCallOutBlue"
          onPress={() => onPhonePress(phoneNumber)}
          testID={IDS.airlineInfoItem.AIRLINE_INFO_PHONE_ITEM}
        />
      )}
      {!!website && (
        <AirlineInfoRow
          leftIcon="icWebsite/icWebsite"
          text={website}
          rightIcon="icForwardBlue/icForwardBlue"
          onPress={() => onWebsitePress(website)}
          testID={IDS.airlineInfoItem.AIRLINE_INFO_WEB_ITEM}
        />
      )}
    </AirlineCollapsibleSection>
  ));
}
