/*
 * Shows a ferry as a search suggestion with its number, its far end and a logo. The number is the
 * one that matches the search text, which is why the matching comes before the drawing. A press
 * records the choice and opens the detail screen with the whole ferry record.
 */
import type { OperatingFerry } from '@tarvo/api/records';
import { useFerryMetaUtil } from '@tarvo/core/domains/schedules/ferries/useFerryMetaUtil';
import { matchedFerryNumber } from '@tarvo/core/domains/search/matchedNumber';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { UniversalSearchSuggestion } from '../UniversalSearchSuggestion';
import { describeFarEnd, directionOf, logoOr, useRecordChoice } from './rendererParts';

interface FerrySearchRendererProps {
  ferry: OperatingFerry;
  searchKeywords: string;
}

export function FerrySearchRenderer({ ferry, searchKeywords }: FerrySearchRendererProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const recordChoice = useRecordChoice(searchKeywords);
  const { port, getFerryAgent } = useFerryMetaUtil(ferry);
  // The carrier belongs to the number found, so the logo and the title describe the same agent.
  const { number, carrier } = matchedFerryNumber(ferry, searchKeywords);

  function open() {
    // The operating agent's own number is recorded, even where the title shows a different one
    // that matched the search.
    const { operatingAgentFerryNumber, operatingAgent } = ferry;
    recordChoice({ ferry: operatingAgentFerryNumber, operatingAgent, category: directionOf(ferry) });
    navigation.navigate('FerryInfoScreen', { ferryInfo: ferry });
  }

  return (
    <UniversalSearchSuggestion
      {...logoOr(getFerryAgent(carrier)?.logo?.url, 'Transport_Icon/icFerryMainladSmall/ic_ferry')}
      title={number}
      subTitle={describeFarEnd(t, ferry, port?.name)}
      titleWidth={70}
      searchKeywords={searchKeywords}
      onPress={open}
    />
  );
}
