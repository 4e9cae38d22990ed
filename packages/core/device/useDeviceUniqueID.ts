/*
 * Gives a component the phone's id, asked for once at mount.
 */
import { useEffect, useState } from 'react';
import { getDeviceUniqueId } from './deviceInfo';

/** Empty until it is known. */
export function useDeviceUniqueID() {
  const [id, setId] = useState('');
  useEffect(() => {
    // After a failure the id stays empty for as long as the component is mounted.
    getDeviceUniqueId().then(setId, (error) => console.error('Failed to get device id', error));
  }, []);
  return id;
}
