import type { DateTimeDialogsPort, PickerRequest } from './types';

// The system's pickers know only the phone's zone, so days and moments are lent to them as the phone's own.

export interface PhoneRequest {
  value: Date;
  minDate?: Date;
  maxDate?: Date;
  minuteInterval?: number;
}

/** What the phone's clock shows, as "YYYY-MM-DDTHH:mm". */
export const momentOf = (date: Date) =>
  new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 16);

export const dayOf = (date: Date) => momentOf(date).slice(0, 10);

const phoneDateOf = (text: string, timeOfDay: string) =>
  new Date(text.includes('T') ? text : `${text}T${timeOfDay}`);

export const onPhone = ({ value, minDate, maxDate, minuteInterval }: PickerRequest): PhoneRequest => ({
  // A change of the clocks never skips noon.
  value: phoneDateOf(value, '12:00'),
  minDate: minDate ? phoneDateOf(minDate, '00:00') : undefined,
  maxDate: maxDate ? phoneDateOf(maxDate, '23:59') : undefined,
  minuteInterval,
});

type ShowDialog = (mode: 'date' | 'time', request: PhoneRequest) => Promise<Date | undefined>;

export const dialogsWith = (show: ShowDialog): DateTimeDialogsPort => ({
  async pickDay(request) {
    const picked = await show('date', onPhone(request));
    return picked && dayOf(picked);
  },
  async pickMoment(request) {
    const picked = await show('date', onPhone(request));
    const { value, minuteInterval } = onPhone(request);
    const time = picked && (await show('time', { value, minuteInterval }));
    return time && dayOf(picked) + momentOf(time).slice(10);
  },
});
