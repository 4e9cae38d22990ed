import type { ContentfulPageSection } from '@tarvo/api/records';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { type ComponentType, Suspense } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SPACINGS } from '../../tokens/spacings';
import { AppVersionSection } from './AppVersionSection';
import { CardSection } from './CardSection';
import { ProductSection } from './ProductSection';
import { QuickLinksSection } from './QuickLinksSection';
import { TextSection } from './TextSection';

const SECTIONS: Record<string, ComponentType<ContentfulPageSection>> = {
  'card-section': CardSection,
  'quick-links-section': QuickLinksSection,
  'text-section': TextSection,
  'product-section': ProductSection,
  'app-version-section': AppVersionSection,
};

/** A kind that this version of the app does not know is left out. */
function PageSection(section: ContentfulPageSection) {
  const Section = lookUp(SECTIONS, section.contentType);
  return Section ? <Section {...section} /> : null;
}

interface PageSectionListProps {
  sections: ContentfulPageSection[];
  pageId: string;
  style?: StyleProp<ViewStyle>;
}

export function PageSectionList({ sections, pageId, style }: PageSectionListProps) {
  return (
    <View style={[styles.list, style]}>
      <Suspense>
        {sections.map((section, index) => (
          <PageSection key={`${pageId}/${index}`} {...section} />
        ))}
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: SPACINGS.c15 } });
