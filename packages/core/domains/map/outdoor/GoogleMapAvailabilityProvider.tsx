/*
 * Tells the components below whether the map service can be reached on the current network. Each
 * network change starts a check, and a component can ask for one itself through the same function.
 * The checks may overlap, so only the latest one may set the state.
 */
import { network } from '@tarvo/platform/network';
import {
  createContext,
  type PropsWithChildren,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { checkGoogleMapAvailability } from './checkGoogleMapAvailability';

/**
 * What a component outside the provider gets: the service counts as available, and a refresh does
 * nothing.
 */
const GoogleMapAvailabilityContext = createContext({
  isGoogleMapAvailable: true,
  refreshGoogleMapAvailability: async () => {},
});

export const useGoogleMapAvailability = () => use(GoogleMapAvailabilityContext);

export function GoogleMapAvailabilityProvider({ children }: PropsWithChildren) {
  const [isGoogleMapAvailable, setAvailable] = useState(true);
  // Holds the promise of the newest check, whose identity tells an outdated check that it has been
  // overtaken.
  const latestCheck = useRef<Promise<boolean>>(undefined);

  async function refreshGoogleMapAvailability() {
    const check = checkGoogleMapAvailability();
    latestCheck.current = check;
    const isAvailable = await check;
    // A check made on the previous network may time out long after the one on this network answered.
    if (latestCheck.current === check) setAvailable(isAvailable);
  }

  const onNetworkChange = useEffectEvent(() => void refreshGoogleMapAvailability());
  // Subscribes once, and the returned function unsubscribes on unmount.
  useEffect(() => network.subscribe(() => onNetworkChange()), []);

  return (
    <GoogleMapAvailabilityContext value={{ isGoogleMapAvailable, refreshGoogleMapAvailability }}>
      {children}
    </GoogleMapAvailabilityContext>
  );
}
