/*
 * Checks the simulated date dialogs on phones set to zones from Los Angeles to Kiritimati, so that
 * a day shifted by the zone's offset would show. Each test opens a dialog, reads what reached the
 * device log, turns the newest picker and presses "OK", then awaits the text given back.
 */
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { simulatedDialogs } from '../simulator/dialogs';
import { dateTimeDialogs, turnSimulatedPicker } from './index.web';

describe.each(['America/Los_Angeles', 'UTC', 'Pacific/Kiritimati'])('on a phone set to %s', (zone) => {
  withDeviceZone(zone);

  test('a day is offered, bounded and given back as the same day', async () => {
    const days = { value: '2026-12-18', minDate: '2026-12-17', maxDate: '2026-12-20' };
    const kept = dateTimeDialogs.pickDay(days);
    const [asked] = deviceDetails('dateTimePicker.date');
    expect(asked).toEqual({
      value: new Date(2026, 11, 18, 12),
      minDate: new Date(2026, 11, 17),
      maxDate: new Date(2026, 11, 20, 23, 59),
    });
    simulatedDialogs.press('OK');
    expect(await kept).toBe('2026-12-18');

    const turned = dateTimeDialogs.pickDay(days);
    turnSimulatedPicker(new Date(2026, 11, 20));
    simulatedDialogs.press('OK');
    expect(await turned).toBe('2026-12-20');
  });

  test('a moment is given back as the phone showed it', async () => {
    const picked = dateTimeDialogs.pickMoment({ value: '2026-12-18T12:30', minDate: '2026-12-17T12:15' });
    turnSimulatedPicker(new Date(2026, 11, 19));
    simulatedDialogs.press('OK');
    // Lets pickMoment resume after its first dialog and open the second. Without this pause the
    // log would hold no time request yet.
    await Promise.resolve();
    expect(deviceDetails('dateTimePicker.time')).toMatchObject([{ value: new Date(2026, 11, 18, 12, 30) }]);
    // The 18th is dropped here: the answer joins the 19th from the first dialog with 00:15 from
    // this one.
    turnSimulatedPicker(new Date(2026, 11, 18, 0, 15));
    simulatedDialogs.press('OK');
    expect(await picked).toBe('2026-12-19T00:15');
  });
});
