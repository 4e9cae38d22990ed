import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

/** Scrolls where a small phone has no room for all of it. */
export function SheetParagraphs({ paragraphs }: { paragraphs: string[] }) {
  const { height } = useWindowDimensions();
  return (
    <ScrollView
      // A text that fits leaves the finger to the sheet, on iOS too.
      alwaysBounceVertical={false}
      style={{ maxHeight: height / 2 }}
      contentContainerStyle={styles.content}
    >
      {paragraphs.map((paragraph, position) => (
        <Typography key={position} variant="header9WhiteRegular">
          {paragraph}
        </Typography>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACINGS.c16, paddingTop: SPACINGS.c12, paddingBottom: SPACINGS.c05 },
});
