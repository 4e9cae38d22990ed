import { useIsTerminal2Enabled } from '@tarvo/core/domains/content/config/useIsTerminal2Enabled';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';

/** What follows the name of a place to say in which terminal it lies. */
export function useTerminalSuffix(terminal?: string | null) {
  const { t, tFromData } = useSprintfTranslation();
  const isEnabled = useIsTerminal2Enabled();
  if (!isEnabled || !terminal) return '';
  return `, ${t('flight_details_terminal', tFromData(`number_${terminal}`) || terminal)}`;
}
