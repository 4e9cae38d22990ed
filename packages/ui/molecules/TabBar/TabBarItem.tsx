/*
 * Presents one chip as a tab, passing the active flag both to the pill and to its accessibility
 * state.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { PillButton } from '../../atoms/PillButton';

/**
 * The remaining pill props are spread after the presets and override them: a style given here
 * replaces the one that removes the border.
 */
interface TabBarItemProps extends Omit<ComponentProps<typeof PillButton>, 'children'> {
  name: string;
  active: boolean;
}

export function TabBarItem({ name, active, ...pillProps }: TabBarItemProps) {
  return (
    <PillButton
      variant="listFilter"
      isActive={active}
      role="tab"
      aria-selected={active}
      isActiveOpacityDisabled
      style={styles.chip}
      {...pillProps}
    >
      {name}
    </PillButton>
  );
}

const styles = StyleSheet.create({ chip: { borderWidth: 0 } });
