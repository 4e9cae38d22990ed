import { Pressable, type ViewProps } from 'react-native';
import { ShadowCard } from './ShadowCard';

export interface CardViewProps extends ViewProps {
  onPress?(): void;
}

/** A raised card, which is a button only when it has something to do. */
export function CardView({ onPress, ...viewProps }: CardViewProps) {
  const card = <ShadowCard radius={2} offset={[1, 0]} opacity={0.2} {...viewProps} />;
  return onPress ? (
    <Pressable role="button" onPress={onPress}>
      {card}
    </Pressable>
  ) : (
    card
  );
}
