import type { ContentfulPageSection } from '@tarvo/api/records';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { lazyComponent } from '../../atoms/lazyComponent';
import { SPACINGS } from '../../tokens/spacings';
import { Markdown } from '../Markdown/Markdown';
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

function Sections({ sections, pageId, style }: PageSectionListProps) {
  return (
    <View style={[styles.list, style]}>
      {sections.map((section, index) => (
        <PageSection key={`${pageId}/${index}`} {...section} />
      ))}
    </View>
  );
}

/** Comes as a whole: were the texts to follow, the buttons below them would jump from under a finger. */
export const PageSectionList = lazyComponent(async () => {
  await Markdown.preload();
  return Sections;
});

const styles = StyleSheet.create({ list: { gap: SPACINGS.c15 } });
