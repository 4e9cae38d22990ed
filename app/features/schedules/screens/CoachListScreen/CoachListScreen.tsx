import { createCoachConfig } from '@tarvo/core/coaches/createCoachConfig';
import { useIndexedCoachesMapping } from '@tarvo/core/coaches/useIndexedCoachesMapping';
import { useSuggestionSearch } from '@tarvo/core/coaches/useSuggestionSearch';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { getTransportFilterAtoms } from '@tarvo/core/transport/listAtoms';
import { useAtomValue } from 'jotai';
import { TimetableList } from '../../components/TimetableList';

export function CoachListScreen({ route }: ScreenProps<'CoachListScreen'>) {
  const { t } = useSprintfTranslation();
  const date = useAtomValue(getTransportFilterAtoms('coach').selectedDateAtom);
  const dataResult = useIndexedCoachesMapping({ date, refetchOnFocus: route.params?.refetchOnFocus });
  const search = useSuggestionSearch();

  return <TimetableList config={{ ...createCoachConfig(route, t, search), dataResult }} />;
}
