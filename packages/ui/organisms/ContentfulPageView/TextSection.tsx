import type { ContentfulPageSection } from '@tarvo/api/records';
import { Markdown } from '../Markdown/Markdown';
import { BaseSection } from './BaseSection';

export function TextSection({ title, body }: ContentfulPageSection) {
  return (
    <BaseSection title={title}>
      <Markdown>{body}</Markdown>
    </BaseSection>
  );
}
