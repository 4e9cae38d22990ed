/*
 * Sends the analytics events of the health check screen. The connection, the scan and the overall
 * state are reduced to one status label, which goes out through a status hook that other
 * components can use with their own details.
 */
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGOPRO_HEALTH_CHECK_STATUS_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import type { HealthCheckState } from './healthCheckState';

const { SCREEN_NAME, NOT_CONNECTED, PENDING, CHECKING, PASSED } = LUGGOPRO_HEALTH_CHECK_STATUS_MAPPING;

interface Status {
  tagId: string;
  isConnected: boolean;
  isScanning: boolean;
  state: HealthCheckState;
}

/**
 * The order matters: a missing connection outranks a scan, and a scan outranks the check.
 * Disconnected while scanning gives NOT_CONNECTED, not PENDING.
 */
function labelOf({ isConnected, isScanning, state }: Status) {
  if (!isConnected) return NOT_CONNECTED;
  if (isScanning) return PENDING;
  // IDLE and FAILURE have no label, so for a connected tag in either state this status event is
  // held back.
  return { CHECKING, SUCCESS: PASSED, IDLE: undefined, FAILURE: undefined }[state];
}

/** Sends nothing while a detail has no value. Reports expect the misspelt parameter. */
export function useHealthCheckStatusEvent(tagId: string, details: Record<string, string | undefined>) {
  useLogPageEvent({
    pageName: 'luggoProHealthCheckStatusScreen',
    firebase: { eventType: 'message', eventParams: { sceen_name: SCREEN_NAME, tag_id: tagId, ...details } },
  });
}

export function useHealthCheckPageEvents(status: Status) {
  const { luggoProHealthCheckScreen, luggoProContactSupportDesk } = FIREBASE_SCREEN_NAME_MAPPING;
  useLogPageEvent({
    pageName: 'luggoProHealthCheckScreen',
    firebase: {
      eventType: 'screen',
      eventParams: { screen_name: luggoProHealthCheckScreen, tag_id: status.tagId },
    },
  });
  useLogPageEvent({
    pageName: status.state === 'SUCCESS' ? undefined : 'luggoProHealthCheckScreen',
    firebase: { eventType: 'screen', eventParams: { screen_name: luggoProContactSupportDesk } },
  });
  useHealthCheckStatusEvent(status.tagId, { label: labelOf(status) });
}
