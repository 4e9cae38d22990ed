/*
 * Draws an icon button that opens the platform's share sheet with the given message. The remaining
 * props, such as `style` and `testID`, pass through to `IconButton`.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { shareSheet } from '@tarvo/platform/share';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ImageKey } from '../assets/images';
import { IconButton } from '../atoms/IconButton';
import { COLORS } from '../tokens/colors';

interface ShareButtonProps {
  message: string;
  icon?: ImageKey;
  iconSize?: number;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ShareButton({
  message,
  icon = 'Flight_Details/icShare/icShare',
  iconSize = 15,
  iconColor = COLORS.darkBlue,
  ...props
}: ShareButtonProps) {
  const { t } = useSprintfTranslation();

  // Returns without waiting for the sheet. A rejected share is caught and logged as a warning, so
  // it neither reaches the user nor becomes an unhandled rejection.
  function share() {
    shareSheet.share({ message }).catch((error) => console.warn('Error sharing:', error));
  }

  return (
    <IconButton
      aria-label={t('control_share')}
      source={icon}
      size={iconSize}
      tintColor={iconColor}
      onPress={share}
      {...props}
    />
  );
}
