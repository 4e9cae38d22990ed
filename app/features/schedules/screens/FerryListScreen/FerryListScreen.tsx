/*
 * Shows the ferry timetable for the date held in its filter atom. The data hook gets that date and
 * the route's refetchOnFocus, and its result completes the config that TimetableList draws.
 */
import { createFerryConfig } from '@tarvo/core/domains/schedules/ferries/createFerryConfig';
import { useIndexedFerriesMapping } from '@tarvo/core/domains/schedules/ferries/useIndexedFerriesMapping';
import { useSuggestionSearch } from '@tarvo/core/domains/schedules/ferries/useSuggestionSearch';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useAtomValue } from 'jotai';
import { TimetableList } from '../../components/TimetableList';

export function FerryListScreen({ route }: ScreenProps<'FerryListScreen'>) {
  const { t } = useSprintfTranslation();
  // The filter atoms know ferries as 'ship'. Another key would read the date of another list.
  const date = useAtomValue(getTransportFilterAtoms('ship').selectedDateAtom);
  const dataResult = useIndexedFerriesMapping({ date, refetchOnFocus: route.params?.refetchOnFocus });
  const search = useSuggestionSearch();

  return <TimetableList config={{ ...createFerryConfig(route, t, search), dataResult }} />;
}
