/**
 * Constant tables that turn dialog answers, permission results and app update kinds into fixed
 * words, with no logic of their own.
 */
export const DIALOG_TAGGING_PARAMS_MAPPING = {
  locationPermissionDialog: {
    denied: 'Denied',
    allowWhileUsing: 'Allow While Using',
    allowAlways: 'Allow Always',
    unknown: 'Unknown',
  },
  bluetoothPermissionDialog: {
    denied: 'Denied',
    allow: 'Allow',
    unknown: 'Unknown',
  },
} as const;

/**
 * Has no 'Unknown' entry, unlike the two dialogs above.
 */
export const COMMON_PERMISSION_STATUS_MAPPING = {
  ALLOWED: 'Allow',
  DENIED: 'Denied',
  PROCEED: 'Proceed',
  CANCEL: 'Cancel',
  OK: 'OK',
} as const;

export const APP_UPDATE_AND_MAINTENANCE_TYPE_MAPPING = {
  HARD_UPDATE: 'hard',
  SOFT_UPDATE: 'soft',
} as const;
