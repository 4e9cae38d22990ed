import type { ParkingChargeRow } from '@tarvo/api/records';
import { PARKING_CHARGES_DATA_KEY } from '@tarvo/core/domains/parking/carParkIds';
import { TARIFF_BLOCKS } from './tariffBlocks';

/** The car parks of a vehicle class with their amounts. Of two rows with one id the later counts. */
export function costEntriesOf(
  vehicleClass: string,
  rows: ParkingChargeRow[] | undefined,
  hasCarPark3: boolean,
) {
  const rowsById = new Map(Array.isArray(rows) ? rows.map((row) => [row.id, row]) : []);

  return (TARIFF_BLOCKS.get(vehicleClass) ?? [])
    .filter(({ rowId }) => hasCarPark3 || rowId !== PARKING_CHARGES_DATA_KEY.carpark3)
    .map(({ periods, ...carPark }) => ({
      ...carPark,
      costs: periods.map(([costLabelKey, ...amounts]) => ({
        costLabelKey,
        priceRows: amounts.map(([field, labelKey]) => ({
          field,
          labelKey,
          price: rowsById.get(carPark.rowId)?.[field],
        })),
      })),
    }));
}

export type CarParkCostEntry = ReturnType<typeof costEntriesOf>[number];
