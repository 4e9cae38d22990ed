/*
 * Draws two links under each other with a divider between them, one to book and one to manage a
 * booking. The caller supplies icon, text, action and test ID for both, while the arrow and the
 * press behaviour are shared.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { ImageTextButton } from '@tarvo/ui/atoms/ImageTextButton';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

interface EntryLink {
  icon: ImageKey;
  text: string;
  onPress(): void;
  testID: string;
}

/**
 * `as const` keeps the image name a literal type, as a plain string would not fit a prop that
 * takes only known image keys.
 */
const LINK = { rightImage: 'icForwardBlue/icForwardBlue', isActiveOpacityDisabled: true } as const;

/** The two ways in from a landing screen. */
export function EntryLinks({ book, manage }: { book: EntryLink; manage: EntryLink }) {
  return (
    <View style={styles.block}>
      <ImageTextButton
        {...LINK}
        leftImage={book.icon}
        onPress={book.onPress}
        style={styles.link}
        testID={book.testID}
      >
        {book.text}
      </ImageTextButton>
      <Divider color={COLORS.separatorGray} />
      <ImageTextButton
        {...LINK}
        leftImage={manage.icon}
        textVariant="button2"
        onPress={manage.onPress}
        style={styles.link}
        testID={manage.testID}
      >
        {manage.text}
      </ImageTextButton>
    </View>
  );
}

/**
 * The frame lines belong to the block, so the links themselves carry only spacing.
 */
const styles = StyleSheet.create({
  block: {
    marginHorizontal: SPACINGS.c20,
    borderTopWidth: 1,
    borderTopColor: COLORS.lightGray,
    borderBottomWidth: 2,
    borderBottomColor: COLORS.separatorGray,
  },
  link: { gap: SPACINGS.c10, paddingVertical: SPACINGS.c08 },
});
