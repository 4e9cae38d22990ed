/*
 * Converts between moments and the twelve-digit times that the app sends and receives, both read
 * on the airport's clocks.
 */
import { airportMoment, atAirport } from '../../frame/airportClock';
import { ApiFailure } from '../../frame/envelope';

/** The moment of a "YYYYMMDDHHmm" text on the airport's clocks. */
export function momentOf(text: string) {
  const [, year, month, day, hour, minute] = /^(\d{4})(\d\d)(\d\d)(\d\d)(\d\d)$/.exec(text) ?? [];
  const [date, time] = [`${year}-${month}-${day}`, `${hour}:${minute}`];
  // Text of another shape leaves the parts undefined, which Date.parse also turns into NaN, so
  // this one check covers both cases.
  if (Number.isNaN(Date.parse(`${date}T${time}Z`)))
    throw new ApiFailure(400, `${text} is not a date and time`);
  return airportMoment(date, time);
}

export function wireTimeOf(moment: number) {
  const { date, time } = atAirport(moment);
  return (date + time).replace(/\D/g, '');
}
