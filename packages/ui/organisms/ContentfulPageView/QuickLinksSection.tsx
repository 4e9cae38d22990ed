/*
 * Lists a section's links as rows under its title.
 */
import type { ContentfulPageSection } from '@tarvo/api/records';
import { View } from 'react-native';
import { BaseSection } from './BaseSection';
import { QuickLinkSectionItem } from './QuickLinkSectionItem';

export function QuickLinksSection({ title, links = [] }: ContentfulPageSection) {
  // The inner View makes the rows one child, which keeps BaseSection's gap from between them.
  return (
    <BaseSection title={title}>
      <View>
        {links.map((link, index) => (
          <QuickLinkSectionItem key={index} {...link} />
        ))}
      </View>
    </BaseSection>
  );
}
