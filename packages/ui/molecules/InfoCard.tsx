/*
 * Draws a title above its value, between an optional picture at the start and an optional one at
 * the end. It looks and acts as a button only when it is given a handler.
 */
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageKey } from '../assets/images';
import { Picture } from '../atoms/Picture';
import { Typography } from '../atoms/Typography';
import { detailRowStyles } from './detailRowStyles';

/**
 * Short names for the end icon. Their keys form the type of the `icon` prop, so a new entry here
 * is at once accepted there; `as const` keeps the values exact enough to pass as image names.
 */
const OUTLINE_ICONS = { 'location-outline': 'icLocation/icLocation' } as const;

interface InfoCardProps {
  title: string;
  value: string;
  /**
   * Takes an image name directly, unlike `icon`, which goes through the table.
   */
  leftIcon?: ImageKey;
  icon?: keyof typeof OUTLINE_ICONS;
  onPress?(): void;
  testID?: string;
  cardContainerStyle?: StyleProp<ViewStyle>;
}

export function InfoCard({
  title,
  value,
  leftIcon,
  icon,
  onPress,
  testID,
  cardContainerStyle,
}: InfoCardProps) {
  return (
    <Pressable
      role={onPress && 'button'}
      onPress={onPress}
      testID={testID}
      style={[detailRowStyles.row, cardContainerStyle]}
    >
      {leftIcon && <Picture name={leftIcon} style={detailRowStyles.icon} />}
      <View style={detailRowStyles.texts}>
        <Typography variant="small3Gray">{title}</Typography>
        <Typography variant="button2">{value}</Typography>
      </View>
      {icon && <Picture name={OUTLINE_ICONS[icon]} style={detailRowStyles.endIcon} />}
    </Pressable>
  );
}
