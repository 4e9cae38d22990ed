import type { Translated } from '../../frame/languages';
import type { Subject } from '../../pictures/subject';
import type { TOPICS } from '../website/topics';
import type { Sentence } from './sentences';

/** The outline from which a page is composed. */
export interface Topic {
  subject: Subject;
  title: Translated;
  says?: Sentence[];
  /** The pages that it leads to, in one column or in two. */
  cards?: string[];
  tiles?: string[];
  /** Places on the indoor map, joined by commas. A page with one also lists hours and contacts. */
  place?: string;
  website?: keyof typeof TOPICS;
  terms?: string;
}
