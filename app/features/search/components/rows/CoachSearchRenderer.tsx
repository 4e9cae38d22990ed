/*
 * Shows a coach as a search suggestion, titled with its port and carrying the agent's logo or the
 * general coach icon. A press records the choice and opens the detail screen with the whole coach
 * record, so that screen is handed the data and not just an id.
 */
import type { OperatingCoach } from '@tarvo/api/records';
import { useCoachMetaUtil } from '@tarvo/core/domains/schedules/coaches/useCoachMetaUtil';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { UniversalSearchSuggestion } from '../UniversalSearchSuggestion';
import { logoOr, useRecordChoice } from './rendererParts';

interface CoachSearchRendererProps {
  coach: OperatingCoach;
  searchKeywords: string;
}

export function CoachSearchRenderer({ coach, searchKeywords }: CoachSearchRendererProps) {
  const navigation = useTypedNavigation();
  const recordChoice = useRecordChoice(searchKeywords);
  const { port, agentLogo } = useCoachMetaUtil(coach);

  function open() {
    const { stations, operatingAgent, displayDate } = coach;
    const district = stations.district;
    // Spreading a missing district adds nothing, so the record then has no district key at all
    // instead of an undefined one.
    recordChoice({ ...(district && { district }), operatingAgent, scheduledDate: displayDate });
    navigation.navigate('CoachInfoScreen', { coachInfo: coach });
  }

  return (
    <UniversalSearchSuggestion
      {...logoOr(agentLogo?.url, 'Transport_Icon/icCoachSmall/ic_coach')}
      title={port}
      searchKeywords={searchKeywords}
      onPress={open}
    />
  );
}
