/*
 * Gives a titled card a yellow title bar, which a caller can override because the props are spread
 * last.
 */
import { TitleShadowView, type TitleShadowViewProps } from '@tarvo/ui/molecules/TitleShadowView';
import { COLORS } from '@tarvo/ui/tokens/colors';

export const CARD_DOTS = { dotSize: 3, gap: 3, dotColor: COLORS.mediumGray };

export function YellowCard(props: TitleShadowViewProps) {
  return <TitleShadowView titleBackgroundColor={COLORS.yellow} {...props} />;
}
