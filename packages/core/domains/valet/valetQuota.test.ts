/*
 * Checks how quotas decide which side of a stay is full, and what the view of a single day
 * contains.
 */
import type { ValetFullBookList } from '@tarvo/api/records';
import { checkDateAvailability, getSelectedDateTimeslots } from './valetQuota';

const at = (text: string) => new Date(`${text}+08:00`);

describe('valet quotas', () => {
  // Out of order, so the sorted hours expected below cannot come from the input order. Noon is the
  // full slot.
  const timeslots = ['12:00', '03:00', '09:00'].map((timeslot) => ({
    timeslot,
    avaliable: timeslot !== '12:00',
  }));
  const list: ValetFullBookList = {
    dropOffList: [{ dropOffDate: '2026-12-20', timeslots }],
    pickUpList: [
      { pickUpDate: '2026-12-21', timeslots },
      { pickUpDate: '2026-12-22', timeslots },
    ],
  };

  // 09:59 finds room in the 09:00 slot, so a time belongs to the slot of its hour. 10:00 has no
  // slot and 23 December is not listed; both count as full.
  test.each([
    ['20T09:59', '21T03:00', null],
    ['20T12:15', '21T03:00', 'DROP_OFF'],
    ['20T09:00', '23T03:00', 'PICK_UP'],
    ['20T10:00', '21T12:00', 'BOTH'],
  ])('from %s to %s, full is %s', (dropOff, pickUp, side) => {
    expect(checkDateAvailability(at(`2026-12-${dropOff}`), at(`2026-12-${pickUp}`), list)).toBe(side);
  });

  // Day 25 is not in the list, yet it can go forward, because its position of -1 lies before the
  // first day.
  test.each([
    [list, 20, 'ENTRY', ['03:00', '09:00', '12:00'], false, false],
    [list, 22, 'EXIT', ['03:00', '09:00', '12:00'], true, false],
    [list, 25, 'EXIT', [], false, true],
    [undefined, 20, 'ENTRY', [], false, false],
  ] as const)('day view %#', (quotas, day, side, hours, canGoPrevious, canGoNext) => {
    expect(getSelectedDateTimeslots(quotas, `2026-12-${day}`, side)).toMatchObject({
      timeslots: hours.map((timeslot) => ({ timeslot })),
      canGoPrevious,
      canGoNext,
    });
  });
});
