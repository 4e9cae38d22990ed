/*
 * Wraps a list's content in a view that refreshes when a simulated pull reaches it, and lays a
 * spinner over it meanwhile. Mounted instances share one pull event, and each decides for itself
 * whether the pull was meant for it.
 */
import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { hasDom } from '../simulator/browserStorage';
import { simulatedEvent } from '../simulator/simulatedValue';
import type { PullToRefreshComponent } from './types';

/** A pull on the element given, or on whichever list is on screen. */
export const simulatedPull = simulatedEvent<Element | undefined>();

function isPulled(list: unknown, target: Element | undefined) {
  // Without a DOM there are no elements to compare, so a mounted list always counts as pulled.
  if (!hasDom) return true;
  if (!(list instanceof HTMLElement)) return false;
  // A pull without a target must not refresh lists on covered screens, hence the checks for
  // visibility and aria-hidden.
  return target ? list.contains(target) : list.checkVisibility() && !list.closest('[aria-hidden="true"]');
}

export const PullToRefresh: PullToRefreshComponent = (props) => {
  const { refreshing, onRefresh, tintColor, progressViewOffset = 0, style, testID, children } = props;
  const list = useRef<View>(null);

  // Subscribes anew when either value changes; otherwise a pull would see an old flag or callback.
  useEffect(
    () => simulatedPull.subscribe((target) => !refreshing && isPulled(list.current, target) && onRefresh()),
    [refreshing, onRefresh],
  );

  return (
    <View ref={list} style={[styles.list, style]} testID={testID}>
      {children}
      {refreshing && (
        <View style={[styles.spinner, { top: progressViewOffset + 12 }]}>
          <ActivityIndicator color={tintColor} aria-label="Refreshing" />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { flexGrow: 1, flexShrink: 1 },
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
