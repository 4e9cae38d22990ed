import { useLinkingHandler } from '../links/useLinkingHandler';
import { useIncompleteProfilePage } from './useIncompleteProfilePage';
import { useProfileLanguage } from './useProfileLanguage';

/** Work that lasts as long as the app. It draws nothing, so that its state changes redraw no screen. */
export function BackgroundWork({ isDataReady }: { isDataReady: boolean }) {
  useLinkingHandler();
  useProfileLanguage(isDataReady);
  useIncompleteProfilePage();
  return null;
}
