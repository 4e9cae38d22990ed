/*
 * Draws a titled list of icon rows for the booking details page, where a row becomes a button only
 * if it has a press handler.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { ImageTextButton } from '@tarvo/ui/atoms/ImageTextButton';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { TextOrElement } from '@tarvo/ui/atoms/TextOrElement';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface SectionRow {
  /**
   * Doubles as the React key of the row, so two rows of one section must not share the same left
   * image.
   */
  leftImage: ImageKey;
  leftImageTintColor?: string;
  rightImage?: ImageKey;
  children: ReactNode;
  /**
   * Its presence sets the role to button and enables the row; without it the row is disabled and
   * has the role none.
   */
  onPress?(): void;
}

/**
 * The left image, its tint and the children are taken out for the row's own content, and the rest,
 * rightImage and onPress, is spread onto the button.
 */
export function ParkingBookingBaseSection({ title, buttons }: { title: string; buttons: SectionRow[] }) {
  return (
    <View>
      <Typography role="heading" variant="button2" style={styles.title}>
        {title}
      </Typography>
      {buttons.map(({ leftImage, leftImageTintColor, children, ...row }) => (
        <ImageTextButton
          key={leftImage}
          {...row}
          role={row.onPress ? 'button' : 'none'}
          disabled={!row.onPress}
          isActiveOpacityDisabled
          rightImageStyle={styles.rightImage}
          style={styles.row}
        >
          <Picture name={leftImage} size={30} tint={leftImageTintColor} style={styles.leftImage} />
          <View style={styles.content}>
            <TextOrElement variant="button5">{children}</TextOrElement>
          </View>
        </ImageTextButton>
      ))}
    </View>
  );
}

/**
 * Shared by the title and the rows so that their dividing lines match; hairlineWidth is the
 * thinnest line the platform can draw.
 */
const RULE = { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: COLORS.darkGray };

const styles = StyleSheet.create({
  title: { ...RULE, paddingBottom: SPACINGS.c10 },
  row: { ...RULE, gap: SPACINGS.c12, paddingVertical: SPACINGS.c15 },
  content: { flex: 1 },
  leftImage: { alignSelf: 'flex-start' },
  rightImage: { width: 30, height: 30, alignSelf: 'flex-start', top: -SPACINGS.c05 },
});
