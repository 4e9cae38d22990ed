/*
 * Gives the pages of the current language and a lookup by id, which finds nothing until they are
 * loaded.
 */
import { contentfulPagesAtom } from './stores';
import { useLocaleAtomValue } from './useLocaleAtomValue';

export function useContentfulPageData() {
  const pages = useLocaleAtomValue(contentfulPagesAtom);
  const findPageById = (id: string) => pages?.find((page) => page.id === id);
  return { pages, findPageById };
}
