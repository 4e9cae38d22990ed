import { now } from '../../frame/clock';
import { seededRandom } from '../../frame/random';
import { defineService } from '../../frame/service';

const HOUR_MS = 3_600_000;
const DELAYS = ['DELAY_TO_AIRPORT', 'DELAY_FROM_AIRPORT', 'DELAY_FROM_AND_TO_AIRPORT'] as const;

export default defineService({
  operations: {
    trafficControllerGetTrafficRouteStatuses() {
      const random = seededRandom(`traffic ${Math.floor(now() / HOUR_MS)}`);
      return { condition: random.chance(0.3) ? random.pick(DELAYS) : 'NO_DELAY' };
    },
  },
});
