import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/** Joins a fetch that is under way, as a query's own first one is. */
export function useRefetchOnFocus(refetch: (options: { cancelRefetch: boolean }) => unknown) {
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));
}
