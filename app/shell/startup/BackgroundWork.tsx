import { useAirportGpsPolling } from '../../features/map/hooks/useAirportGpsPolling';
import { useAirportProximityMessage } from '../../features/map/hooks/useAirportProximityMessage';
import { useTriggerPointToMapSdkGate } from '../../features/map/hooks/useTriggerPointToMapSdkGate';
import { useLinkingHandler } from '../links/useLinkingHandler';
import { useFlightStartup } from './useFlightStartup';
import { useIncompleteProfilePage } from './useIncompleteProfilePage';
import { useProfileLanguage } from './useProfileLanguage';

/** Work that lasts as long as the app. It draws nothing, so that its state changes redraw no screen. */
export function BackgroundWork({ isDataReady }: { isDataReady: boolean }) {
  useLinkingHandler();
  useFlightStartup(isDataReady);
  useProfileLanguage(isDataReady);
  useIncompleteProfilePage();
  useAirportGpsPolling();
  useAirportProximityMessage();
  useTriggerPointToMapSdkGate();
  return null;
}
