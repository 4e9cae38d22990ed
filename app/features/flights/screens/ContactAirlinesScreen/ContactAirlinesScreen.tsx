/*
 * Lists the contacts of the airlines named in the route params. The params carry only codes;
 * names, logos and contacts come from the stored airline data, looked up by IATA code. The
 * accordion below lays out the result, while this screen decides what a press does: open the
 * browser or dial.
 */
import { airlineMetaAtom } from '@tarvo/core/domains/flights/metaAtoms';
import { useMeta } from '@tarvo/core/domains/timetables/metaAtom';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { dialPhoneNumber, openExternalBrowser } from '@tarvo/core/links/openLinks';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { AirlineAccordion } from './AirlineAccordion';

const IDS = TEST_IDS.flightDetailPage.underFlightCard.ContactAirlinesScreen;

export function ContactAirlinesScreen({ route }: ScreenProps<'ContactAirlinesScreen'>) {
  const { t } = useSprintfTranslation();
  const { bottom } = useCachedSafeAreaInsets();
  const airlines = useMeta(airlineMetaAtom);
  useHeaderNavigationV2({
    headerTitle: t('airline_information_title'),
    headerLeftButtonTestID: IDS.CONTACT_AIRLINE_HEADER_BACK_ICON,
  });

  // Nothing is listed until the airline data is there. For an unknown code the lookup gives
  // undefined, which spreads to nothing and leaves the flight code alone. The flight code comes
  // last in the object, so that no stored field can replace it. `void` marks the browser's promise
  // as deliberately not awaited.
  return (
    <PageContainer
      testID={IDS.CONTACT_AIRLINE_LANDING_PAGE_VIEW}
      contentContainerStyle={{ paddingBottom: bottom }}
    >
      {airlines && (
        <AirlineAccordion
          airlines={route.params.airlineCodes.map(({ iata, flightCode }) => ({
            ...airlines[iata],
            flightCode,
          }))}
          onWebsitePress={(url) => void openExternalBrowser(url)}
          onPhonePress={dialPhoneNumber}
        />
      )}
    </PageContainer>
  );
}
