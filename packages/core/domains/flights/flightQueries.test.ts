import { airportMoment } from '@tarvo/sandbox/frame/airportClock';
import { sampleBoardingPasses } from '@tarvo/sandbox/services/flights/boardingPasses';
import { renderHookInApp } from '@tarvo/testing/render';
import { waitFor } from '@testing-library/react-native';
import { getFlightScanResult } from './boardingPass';
import { useFlightOperatingFlightSegmentControllerGetListQuery } from './flightQueries';

test('a pass issued under a code-share number finds the operating flight', async () => {
  jest.useFakeTimers({ now: airportMoment('2031-05-10', '12:00') });
  const [own, shared] = sampleBoardingPasses().map(({ value }) => getFlightScanResult(value));
  const { result } = await renderHookInApp(() =>
    useFlightOperatingFlightSegmentControllerGetListQuery({
      baseAirport: 'QVX',
      codeShareFlightNumber: shared?.flightNumber.replace(' ', ''),
      scheduledDate: shared?.scheduledDateString,
      arrivalAirport: shared?.arrivalAirportIATA,
    }),
  );
  await waitFor(() =>
    expect(result.current[0]?.flights).toMatchObject([
      { operatingAirlineFlightNumber: own?.flightNumber.replace(' ', '') },
    ]),
  );
});
