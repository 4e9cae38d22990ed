/*
 * Shows the coach timetable for the date held in the coach filter atom. That date and the route's
 * refetchOnFocus go to the data hook, and its result joins the coach config that TimetableList
 * draws.
 */
import { createCoachConfig } from '@tarvo/core/domains/schedules/coaches/createCoachConfig';
import { useIndexedCoachesMapping } from '@tarvo/core/domains/schedules/coaches/useIndexedCoachesMapping';
import { useSuggestionSearch } from '@tarvo/core/domains/schedules/coaches/useSuggestionSearch';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useAtomValue } from 'jotai';
import { TimetableList } from '../../components/TimetableList';

export function CoachListScreen({ route }: ScreenProps<'CoachListScreen'>) {
  const { t } = useSprintfTranslation();
  const date = useAtomValue(getTransportFilterAtoms('coach').selectedDateAtom);
  const dataResult = useIndexedCoachesMapping({ date, refetchOnFocus: route.params?.refetchOnFocus });
  const search = useSuggestionSearch();

  // dataResult is spread in last, so it wins over a field of that name in the created config.
  return <TimetableList config={{ ...createCoachConfig(route, t, search), dataResult }} />;
}
