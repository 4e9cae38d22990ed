const DESK_MIN_WIDTH = 760;
const PANEL_ID = 'simulator-panel';

export const hasRoomForDesk = () => window.parent === window && window.innerWidth >= DESK_MIN_WIDTH;

/**
 * Draws a phone and a place for the control panel. The app runs in a frame, so that its window
 * really has a phone's size; from there it fills the panel.
 */
export function showDesk() {
  const screen = Object.assign(document.createElement('iframe'), { title: 'Tarvo', src: location.href });
  const phone = Object.assign(document.createElement('div'), { className: 'sim-phone' });
  const panel = Object.assign(document.createElement('aside'), { id: PANEL_ID, className: 'sim-panel' });
  phone.append(screen);
  document.body.className = 'sim-desk';
  document.body.replaceChildren(phone, panel);
  Object.defineProperty(window, 'device', { get: () => screen.contentWindow?.device });
}

/** An empty place on the desk around this frame, if there is a desk. */
export function claimPanel() {
  const panel = window.frameElement?.ownerDocument.getElementById(PANEL_ID);
  const container = panel?.ownerDocument.createElement('div');
  if (container) panel?.replaceChildren(container);
  return container;
}
