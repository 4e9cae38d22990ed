import { useNavigation } from '@react-navigation/native';

/**
 * Gives the function for a step that leads out of the flow after a wait. It is taken only while the flow is in front:
 * later if the user returns to the flow, and never once they have left it.
 */
export function useMove() {
  const navigation = useNavigation();

  return (move: () => void) => {
    if (navigation.isFocused()) return move();
    const release = navigation.addListener('focus', () => {
      release();
      move();
    });
  };
}
