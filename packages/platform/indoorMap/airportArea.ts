import { settings } from '@tarvo/settings';
import { Accuracy, getCurrentPositionAsync } from 'expo-location';

const { south, west, north, east } = settings.airportArea;

/** Never asks the user for anything: it rejects where the position may not be read. */
export async function isInAirportArea() {
  const { coords } = await getCurrentPositionAsync({
    accuracy: Accuracy.Balanced,
    // Otherwise Android offers to switch on its network positioning, at every call.
    mayShowUserSettingsDialog: false,
  });
  const { latitude, longitude } = coords;
  return latitude >= south && latitude <= north && longitude >= west && longitude <= east;
}
