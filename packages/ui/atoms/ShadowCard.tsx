/*
 * Gives a ShadowView rounded corners and its own shadow defaults, which a caller's props override;
 * style can change the corners.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ShadowView } from './ShadowView';

export function ShadowCard({ style, ...shadowProps }: ComponentProps<typeof ShadowView>) {
  return (
    <ShadowView opacity={0.12} radius={6} offset={[2, 0]} {...shadowProps} style={[styles.card, style]} />
  );
}

const styles = StyleSheet.create({ card: { borderRadius: 8 } });
