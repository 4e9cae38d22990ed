import { useWindowDimensions } from 'react-native';

const DESIGN_WIDTH = 390;

export function useResponsive() {
  const { width } = useWindowDimensions();
  /** Follows the screen's width by half, so that nothing grows out of proportion. */
  const ms = (size: number) => Math.round((size * (1 + width / DESIGN_WIDTH)) / 2);
  return { ms };
}
