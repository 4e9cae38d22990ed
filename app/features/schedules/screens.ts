export { CoachListScreen } from './screens/CoachListScreen/CoachListScreen';
export { FerryListScreen } from './screens/FerryListScreen/FerryListScreen';
export { FlightListScreen } from './screens/FlightListScreen/FlightListScreen';
