import { Animation } from '@tarvo/ui/atoms/Animation';
import { useLoadingRole } from '@tarvo/ui/hooks/useLoadingRole';
import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { TransportTrackingBackground } from '../../components/TransportTrackingBackground';

const CHANGE_MS = 3000;

/**
 * True for a while after each change, so that one kind of list does not turn into the other under a finger.
 * The first source ever known replaces no list, and must not take down one whose day is already chosen.
 */
export function useIsDataSourceChanging(dataSource: string) {
  const [seen, setSeen] = useState({ dataSource, isChanging: false });
  if (seen.dataSource !== dataSource) setSeen({ dataSource, isChanging: seen.dataSource !== '' });

  useEffect(() => {
    if (!seen.isChanging) return;
    const timer = setTimeout(() => setSeen({ ...seen, isChanging: false }), CHANGE_MS);
    return () => clearTimeout(timer);
  }, [seen]);

  return seen.isChanging;
}

export function DataSourceChangeLoadingView() {
  const { width } = useWindowDimensions();
  const loadingRole = useLoadingRole();
  return (
    <TransportTrackingBackground>
      <View {...loadingRole}>
        <Animation name="loading_flying_plane_white" width={width} height={1.2 * width} />
      </View>
    </TransportTrackingBackground>
  );
}
