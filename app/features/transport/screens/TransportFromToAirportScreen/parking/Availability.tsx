/*
 * Shows the free spaces of the car parks in three tables under one heading with the time of the
 * last update. composeParkingTableData turns the response into rows, and each table gets its own
 * group of them. The tables report presses back here, where they are logged and turned into a map
 * or a browser page.
 */
import type { CarParkInfo } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { formatDate } from '@tarvo/core/dates/namedFormats';
import { useOpenMap } from '@tarvo/core/domains/map/useOpenMap';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openExternalBrowser } from '@tarvo/core/links/openLinks';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { TitledSection } from '@tarvo/ui/molecules/TitledSection';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { useIsCarPark3Enabled } from '../../../hooks/useIsCarPark3Enabled';
import { composeParkingTableData } from './composeParkingTableData';
import { ParkingTable } from './ParkingTable';

/**
 * The caller must have the response already, since parkingAvailability is read without a check.
 */
export function Availability({ info }: { info: CarParkInfo }) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const logTap = useLogTap();
  const openMap = useOpenMap();
  const openInAppBrowser = useInAppBrowser();
  const tables = composeParkingTableData(info, useIsCarPark3Enabled());
  const { lastUpdatedTime } = info.parkingAvailability;
  // A time such as 2025-03-05T06:30:00Z becomes "05/03/2025, 14:30" in the subtitle. Without one,
  // an empty string fills the placeholder, so the formatter never sees a missing date.
  const updatedAt = lastUpdatedTime
    ? formatDate(lastUpdatedTime, 'parkingInfoLastUpdatedTime', language)
    : '';

  // Receives the locationId of the pressed row. openMap takes a list, hence the array around a
  // single id.
  function showOnMap(location: string) {
    logUserAction(`Pressed map button for location: "${location}"`, 'Parking');
    logTap('parkingAvailableParkingLocation', { location });
    openMap([location]);
  }

  // The press is logged first, so it is recorded even when the response carries no link and
  // nothing opens.
  function showMore() {
    logUserAction('Pressed "More" button', 'Parking');
    const { url, openUsingInAppBrowser } = info.moreInfoUrl ?? {};
    if (!url) return;
    // The response chooses between the in-app browser and the external one. The external call is
    // not awaited, which void makes explicit.
    if (openUsingInAppBrowser) openInAppBrowser({ url });
    else void openExternalBrowser(url);
  }

  // The third title may hold a backslash and an n as two characters, which replace turns into a
  // real line break, for the first occurrence.
  return (
    <TitledSection
      title={t('car_park_availability_space')}
      subtitle={t('car_park_availability_last_update_text', updatedAt)}
    >
      <ParkingTable
        title={t('car_park_availability_private_cars_motorcycles')}
        data={tables.privateCarPark}
        onMapButtonPress={showOnMap}
      />
      <ParkingTable
        isOrvane
        title={t('car_park_availability_orvane_header')}
        data={tables.OrvaneCarPark}
        onMapButtonPress={showOnMap}
        onMoreButtonPress={showMore}
      />
      <ParkingTable
        title={t('car_park_availability_urban_taxi_goods_vehicle').replace('\\n', '\n')}
        data={tables.lightGoodsNTaxiCarPark}
        onMapButtonPress={showOnMap}
      />
    </TitledSection>
  );
}
