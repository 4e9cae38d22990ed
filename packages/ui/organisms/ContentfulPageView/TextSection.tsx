import type { ContentfulPageSection } from '@tarvo/api/records';
import { SPACINGS } from '../../tokens/spacings';
import { Markdown } from '../Markdown/Markdown';
import { BaseSection } from './BaseSection';

/** Markdown's own paragraphs are double-spaced, which is too airy between a page's other sections. */
const PROSE = { paragraph: { lineHeight: 26, marginTop: SPACINGS.c10, marginBottom: SPACINGS.c10 } };

export function TextSection({ title, body }: ContentfulPageSection) {
  return (
    <BaseSection title={title}>
      <Markdown style={PROSE}>{body}</Markdown>
    </BaseSection>
  );
}
