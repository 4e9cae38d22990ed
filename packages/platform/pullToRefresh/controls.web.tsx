/*
 * Turns a panel button, a call on the device handle and a downward mouse drag into the same
 * simulated pull. The first two name no element; a drag names the one it began on.
 */
import { defineControls } from '../simulator/controls';
import { scrollerAround } from '../simulator/dragScrolling';
import { Action } from '../simulator/panelInputs';
import { simulatedPull } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    pullToRefresh(): void;
  }
}

const PULL_DISTANCE = 90;
const pullToRefresh = () => simulatedPull.emit(undefined);

function watchMousePulls() {
  document.addEventListener('mousedown', ({ target, clientX, clientY }) => {
    // A list scrolled away from its top is only being scrolled back, so its drag is ignored.
    if (!(target instanceof Element) || scrollerAround(target, 'y')?.scrollTop) return;
    const onRelease = (release: MouseEvent) => {
      const pulled = release.clientY - clientY;
      // The drag must be mainly downward: 120 down and 40 sideways is a pull, 120 down and 130
      // sideways is not.
      if (pulled > Math.max(PULL_DISTANCE, Math.abs(release.clientX - clientX))) simulatedPull.emit(target);
    };
    document.addEventListener('mouseup', onRelease, { once: true, capture: true });
  });
}

export default defineControls({
  section: 'Phone',
  handle: { pullToRefresh },
  install: watchMousePulls,
  Panel: () => <Action label="Pull to refresh" onPress={pullToRefresh} />,
});
