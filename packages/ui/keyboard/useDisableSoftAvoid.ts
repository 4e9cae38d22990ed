import { useFocusEffect } from '@react-navigation/native';
import { softAvoidManager } from './softAvoidManager';

function suspendAvoidance() {
  if (!softAvoidManager.isEnabled()) return undefined;
  softAvoidManager.setDisabled();
  return () => softAvoidManager.setEnabled();
}

/** For a view that keeps clear of the keyboard by itself, as a web view does. */
export function useDisableSoftAvoid() {
  useFocusEffect(suspendAvoidance);
}
