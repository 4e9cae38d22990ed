import { pressBackKey } from '../backKey/index.web';
import { areSettingsOpen, returnFromSettings } from '../systemSettings/index.web';
import { simulatedDialogs } from './dialogs';

/** Offers the press to whatever is in front: a system view, a modal window, the app, its navigator. */
export function pressSystemBack(goBack: () => void) {
  if (simulatedDialogs.front()) simulatedDialogs.dismiss();
  else if (areSettingsOpen.get()) returnFromSettings();
  else if (document.querySelector('[aria-modal="true"][role="dialog"]')) {
    // A modal window of react-native-web takes Escape as its close request.
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  } else if (!pressBackKey()) goBack();
}

/** Turns the browser's back button into the system's. The address never changes. */
export function followBrowserBack(back: () => void) {
  const arm = () => history.pushState('app', '');
  if (history.state !== 'app') arm();
  window.addEventListener('popstate', () => {
    arm();
    back();
  });
}
