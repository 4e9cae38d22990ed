import { defineControls } from '../simulator/controls';
import { Command } from '../simulator/panelInputs';
import { simulateLink } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    openLink: typeof simulateLink;
  }
}

export default defineControls({
  section: 'Open',
  handle: { openLink: simulateLink },
  install() {
    const launchLink = new URLSearchParams(location.search).get('link');
    // If nobody has subscribed yet, the link is held until someone does.
    if (launchLink) simulateLink(launchLink);
  },
  Panel: () => <Command label="Link" placeholder="tarvo://me" action="Open" onRun={simulateLink} />,
});
