import type { ContentfulPageSection } from '@tarvo/api/records';
import { lazy } from 'react';
import { SPACINGS } from '../../tokens/spacings';
import { BaseSection } from './BaseSection';

// The whole list of sections waits for it, or the buttons below the text would jump from under a finger.
const Markdown = lazy(async () => ({ default: (await import('../Markdown/MarkdownView')).MarkdownView }));

/** Markdown's own paragraphs are double-spaced, which is too airy between a page's other sections. */
const PROSE = { paragraph: { lineHeight: 26, marginTop: SPACINGS.c10, marginBottom: SPACINGS.c10 } };

export function TextSection({ title, body }: ContentfulPageSection) {
  return (
    <BaseSection title={title}>
      <Markdown style={PROSE}>{body}</Markdown>
    </BaseSection>
  );
}
