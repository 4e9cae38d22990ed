/*
 * Offers a clear button when the search has content, and otherwise a search icon that gives way to
 * nothing while the input is in use.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';

interface SearchInputAccessoryProps {
  /**
   * The search bar counts a chip as content too, so the button also appears beside an empty text.
   */
  hasContent: boolean;
  isSearchActive: boolean;
  onClearAll(): void;
}

/** The right end of the search bar. */
export function SearchInputAccessory({ hasContent, isSearchActive, onClearAll }: SearchInputAccessoryProps) {
  const { t } = useSprintfTranslation();
  // The icon is a mere picture and takes no taps.
  if (!hasContent) return isSearchActive ? null : <Picture name="icSearch/icSearch" size={30} />;
  return (
    <IconButton
      source="icTrash/icTrash"
      size={24}
      tintColor={COLORS.darkBlue}
      aria-label={t('transport_search_clear_all')}
      onPress={onClearAll}
      style={{ padding: SPACINGS.c04 }}
    />
  );
}
