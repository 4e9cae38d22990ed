import type { DateTimeDialogsPort, DayRequest, MomentRequest, PickerRequest } from './types';

// The system's pickers know only the phone's zone, so a day is lent to them as the phone's own.

/** What the phone's clock shows, as "YYYY-MM-DDTHH:mm". */
export const wallClockOf = (date: Date) =>
  new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 16);

export const dayOf = (date: Date) => wallClockOf(date).slice(0, 10);

export const onPhone = ({ value, minDate, maxDate }: DayRequest): PickerRequest => ({
  // A change of the clocks never skips noon.
  value: new Date(`${value}T12:00`),
  minDate: minDate ? new Date(`${minDate}T00:00`) : undefined,
  maxDate: maxDate ? new Date(`${maxDate}T23:59`) : undefined,
});

type ShowDialog = (mode: 'date' | 'time', request: MomentRequest) => Promise<Date | undefined>;

export const dialogsWith = (show: ShowDialog): DateTimeDialogsPort => ({
  async pickDay(request) {
    const picked = await show('date', onPhone(request));
    return picked && dayOf(picked);
  },
  async pickMoment(request) {
    const day = await show('date', request);
    const time = day && (await show('time', { ...request, value: day }));
    return time && new Date(`${dayOf(day)}T${wallClockOf(time).slice(11)}`);
  },
});
