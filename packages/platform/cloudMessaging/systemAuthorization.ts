import { permissions } from '../permissions';
import type { PermissionStatus } from '../permissions/types';
import type { Authorization } from './types';

const AUTHORIZATIONS: Record<PermissionStatus, Authorization> = {
  granted: 'authorized',
  limited: 'provisional',
  denied: 'notDetermined',
  blocked: 'denied',
  unavailable: 'denied',
};

/** The authorisation is the system's notification permission, so it can be had without the service. */
export const systemAuthorization = {
  authorization: async () => AUTHORIZATIONS[await permissions.check('notifications')],
  requestAuthorization: async () => AUTHORIZATIONS[await permissions.request('notifications')],
};
