import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { screen } from '@testing-library/react-native';
import { ParkingChargingScreen } from './ParkingChargingScreen';

test('shows amounts as they come, a placeholder for a missing one, and the announcement', async () => {
  sandbox.fault({
    operation: 'contentfulControllerFindFeatureMaintenanceById',
    data: { maintenanceDescription: '', longMaintenanceDescription: 'Level 2 is closed' },
  });
  await renderScreen('ParkingChargingScreen', ParkingChargingScreen, {
    params: {
      id: 'privateCarCarpark',
      title: 'private_car_park_cost_title',
      note: 'private_car_park_cost_note',
      parkingChargesConfigData: [
        { id: 'carpark1', hourlyCharge: 1 },
        { id: 'carpark1', hourlyCharge: 0, eachhourThereafter: 'N/A' },
        { id: 'carpark3', hourlyCharge: 3 },
        { id: 'carpark4_outdoor', hourlyCharge: 24, dailyCharge: 192, longTermFirstXDays: 576 },
      ],
    },
  });
  const amounts = screen.getAllByText(/^\$/).map((text) => text.props.children);
  expect(amounts).toEqual(['$0', '$N/A', '$24', '$192', '$576', '$--']);
  expect(await screen.findByText('Level 2 is closed')).toBeOnTheScreen();
});
