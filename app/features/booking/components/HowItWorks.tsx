/*
 * Hands a title and its carousel items to the collapsible section and adds only spacing and scroll
 * settings. The props are spread first, so the header style and scroll settings given here win
 * over any of the same name.
 */
import type { CarouselItemProps } from '@tarvo/ui/molecules/CarouselItem';
import { CollapsibleCarouselSection } from '@tarvo/ui/organisms/CollapsibleCarouselSection';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

/** The folded row of steps at the top of a landing screen. */
export function HowItWorks(props: { title: string; items: CarouselItemProps[] }) {
  return (
    <CollapsibleCarouselSection
      {...props}
      headerStyle={styles.header}
      scrollViewProps={{ style: styles.steps, tabIndex: 0 }}
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: SPACINGS.c20, paddingVertical: SPACINGS.c08 },
  steps: { marginHorizontal: SPACINGS.c15, marginBottom: SPACINGS.c10 },
});
