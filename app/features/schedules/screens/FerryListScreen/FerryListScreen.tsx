import { createFerryConfig } from '@tarvo/core/ferries/createFerryConfig';
import { useIndexedFerriesMapping } from '@tarvo/core/ferries/useIndexedFerriesMapping';
import { useSuggestionSearch } from '@tarvo/core/ferries/useSuggestionSearch';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { getTransportFilterAtoms } from '@tarvo/core/transport/listAtoms';
import { useAtomValue } from 'jotai';
import { TimetableList } from '../../components/TimetableList';

export function FerryListScreen({ route }: ScreenProps<'FerryListScreen'>) {
  const { t } = useSprintfTranslation();
  const date = useAtomValue(getTransportFilterAtoms('ship').selectedDateAtom);
  const dataResult = useIndexedFerriesMapping({ date, refetchOnFocus: route.params?.refetchOnFocus });
  const search = useSuggestionSearch();

  return <TimetableList config={{ ...createFerryConfig(route, t, search), dataResult }} />;
}
