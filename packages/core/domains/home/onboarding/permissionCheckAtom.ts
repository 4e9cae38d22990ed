import { useAtomValue } from 'jotai';
import { persistedAtom } from '../../../storage/persistedAtom';

/** True once the home screen has made its start-up requests for notifications and location. */
export const permissionCheckAtom = persistedAtom('permissionCheck', false);

export const usePermissionCheck = () => useAtomValue(permissionCheckAtom);
