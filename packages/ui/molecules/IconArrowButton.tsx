/*
 * Draws a detail row with an icon, an optional small title above the content, and an optional icon
 * at the end. The row's measures come from the shared detail row styles, so it lines up with other
 * rows that use them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageKey } from '../assets/images';
import { Picture } from '../atoms/Picture';
import { TextOrElement } from '../atoms/TextOrElement';
import { Touchable } from '../atoms/Touchable';
import { Typography } from '../atoms/Typography';
import { detailRowStyles } from './detailRowStyles';

interface IconArrowButtonProps {
  icon: ImageKey;
  iconStyle?: StyleProp<ViewStyle>;
  /**
   * An empty title is left out, just like a missing one.
   */
  title?: string;
  children: ReactNode;
  /**
   * Without a handler the row is disabled, and serves as plain information. The end icon does not
   * depend on this: a row that leads nowhere has to turn it off through `isShowRightIcon`.
   */
  onPress?(): void;
  /**
   * Adds the shared separator style, on by default.
   */
  showBorder?: boolean;
  isShowRightIcon?: boolean;
  rightIcon?: ImageKey;
  testID?: string;
}

export function IconArrowButton({
  icon,
  iconStyle,
  title,
  children,
  onPress,
  showBorder = true,
  isShowRightIcon = true,
  rightIcon = 'icForwardBlue/icForwardBlue',
  testID,
}: IconArrowButtonProps) {
  return (
    <Touchable
      disabled={!onPress}
      onPress={onPress}
      testID={testID}
      style={[detailRowStyles.row, showBorder && detailRowStyles.separated]}
    >
      <Picture name={icon} style={[detailRowStyles.icon, iconStyle]} />
      <View style={detailRowStyles.texts}>
        {!!title && <Typography variant="small3Gray">{title}</Typography>}
        <TextOrElement variant="button5">{children}</TextOrElement>
      </View>
      {isShowRightIcon && <Picture name={rightIcon} style={detailRowStyles.endIcon} />}
    </Touchable>
  );
}
