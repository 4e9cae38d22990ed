/*
 * A centred block of image, title and optional message, with the spacing of a result screen. The
 * gap becomes the top margin of the message, so it sits between the two texts and not under the
 * message.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

interface ResultMessageProps {
  image: ImageKey;
  title: string;
  message?: string;
  /** Between the title and the message. */
  gap?: number;
}

export function ResultMessage({ image, title, message, gap = SPACINGS.c10 }: ResultMessageProps) {
  return (
    <ImageContentView
      isCenterAligned
      image={image}
      title={title}
      titleStyle={styles.title}
      description={message}
      descriptionVariant="button4"
      descriptionStyle={{ marginTop: gap }}
      style={styles.block}
    />
  );
}

const styles = StyleSheet.create({ block: { marginTop: SPACINGS.c20 }, title: { marginTop: SPACINGS.c20 } });
