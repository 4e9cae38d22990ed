import { appState } from '../appState';

interface WaitingAlert {
  /** Puts it on the screen. Whatever then closes it says what the app does about that. */
  open(close: (answer?: () => void) => void): void;
  /** Otherwise it is opened anew at each return. */
  outlastsBackground: boolean;
  isStillWanted?(): boolean;
  opening?: symbol;
}

/** The first is the one on screen. */
export const waitingAlerts: WaitingAlert[] = [];

function openFirst() {
  const [alert] = waitingAlerts;
  if (!alert || alert.opening || appState.current() !== 'active') return;
  if (alert.isStillWanted?.() === false) {
    waitingAlerts.shift();
    return openFirst();
  }
  const opening = Symbol();
  alert.opening = opening;
  // Android leaves it on screen at most returns, where it must keep its answers.
  alert.isStillWanted = undefined;
  alert.open((answer) => {
    if (waitingAlerts[0]?.opening !== opening) return;
    waitingAlerts.shift();
    try {
      // First, since it may lead away from the page that the next alert is about.
      answer?.();
    } finally {
      openFirst();
    }
  });
}

appState.subscribe((state) => {
  const [alert] = waitingAlerts;
  if (state !== 'active' && alert && !alert.outlastsBackground) alert.opening = undefined;
  openFirst();
});

/** Alerts show one after another, and only while the app is in front. */
export function showInTurn(alert: WaitingAlert) {
  waitingAlerts.push(alert);
  openFirst();
}
