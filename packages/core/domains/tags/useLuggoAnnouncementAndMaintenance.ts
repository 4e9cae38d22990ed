import { useMetaContentfulLuggoAnnouncementAndMaintenanceQuery } from '../content/queries/maintenance';

/** The record, its query, and whether basic and Pro tags are under maintenance. A failed fetch blocks nothing. */
export function useLuggoAnnouncementAndMaintenance() {
  const [record, query] = useMetaContentfulLuggoAnnouncementAndMaintenanceQuery();
  const switches = query.isSuccess ? record : undefined;
  return [
    record,
    query,
    switches?.luggoMaintenanceEnabled ?? false,
    switches?.luggoProMaintenanceEnabled ?? false,
  ] as const;
}
