import { useOnReconnect } from '@tarvo/core/device/useOnReconnect';
import { StyleSheet } from 'react-native';
import { Answered } from '../../molecules/Answered';
import { COLORS } from '../../tokens/colors';

/** Stands in for a page that could not be loaded, until the line or another try brings it. */
export function LostPage({ onTryAgain }: { onTryAgain: () => void }) {
  useOnReconnect(onTryAgain);
  const page = { data: undefined, error: true, isLoading: false, refetch: onTryAgain };
  return <Answered by={[page]} style={styles.page} />;
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.white },
});
