/*
 * Draws one general search result as a suggestion row. A press first records the choice, then
 * follows the result's contentfulLink if it has one, and last runs its own onPress.
 */
import { TerminalChip } from '@tarvo/ui/atoms/TerminalChip';
import { useContentfulQuickLinkItem } from '@tarvo/ui/hooks/useContentfulQuickLinkItem';
import { UniversalSearchSuggestion } from '../UniversalSearchSuggestion';
import { type RendererProps, useRecordChoice } from './rendererParts';

export function GeneralSearchRenderer({ result, searchKeywords }: RendererProps) {
  const { id, type, display, logo, icon, iconStyle, contentfulLink, onPress } = result;
  const recordChoice = useRecordChoice(display);
  const links = useContentfulQuickLinkItem();

  function open() {
    // Remembers the result's display text, bound above, as the recent search, not the words that
    // were typed.
    recordChoice({ Id: id, Name: display, Category: type });
    // Not awaited, so onPress below runs without waiting for the link.
    if (contentfulLink) void links.onPress(contentfulLink);
    onPress?.();
  }

  return (
    <UniversalSearchSuggestion
      icon={logo ? `https:${logo}` : icon}
      iconStyle={iconStyle}
      iconOverride={type === 'terminal' ? <TerminalChip terminalId={id} /> : undefined}
      title={display}
      searchKeywords={searchKeywords}
      onPress={open}
      testID={`search-${type}-${id}`}
    />
  );
}
