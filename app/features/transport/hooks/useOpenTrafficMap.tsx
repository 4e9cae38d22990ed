/*
 * Returns a function that opens the map in a modal, under the traffic conditions title in the
 * current language.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { MapModalContent } from '@tarvo/ui/organisms/MapModalContent';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';

export function useOpenTrafficMap() {
  const { t } = useSprintfTranslation();
  const { openModal } = useModal();
  return () => openModal(<MapModalContent />, { title: t('traffic_conditions_header') });
}
