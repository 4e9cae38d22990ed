import { PRODUCTS } from '../parking/products';
import type { Topic } from './topic';

/** The page behind "More Details" of each car park that can be booked. */
export const CAR_PARK_TOPICS = Object.fromEntries(
  PRODUCTS.map(({ code, name }): [string, Topic] => [
    `car_park_booking_location_info_${code}`,
    {
      subject: 'parking-meter',
      title: name,
      says: ['plate', 'book', 'stepFree'],
      terms: 'tc_parking_conditionofuse',
    },
  ]),
);
