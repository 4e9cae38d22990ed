/*
 * Draws a scrolling row of tabs, one for each chip that `categoryChips` derives from the messages,
 * with its title and unread count. The selection belongs to the parent: a press reports the
 * category, and the row follows `selectedCategory`. Each count passes through `countKnownBy` with
 * the questions of its category, so a count that failed fetches leave unknown reads "All (-)" and
 * not "All (0)".
 */
import {
  CATEGORIES,
  categoryChips,
  type InboxMessageCategoryType,
} from '@tarvo/core/domains/inbox/categories';
import type { InboxMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import { countKnownBy, type Question } from '@tarvo/core/http/question';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StyleSheet } from 'react-native';

interface CategorySelectorProps {
  /**
   * The messages of the whole inbox, not just those of the selected category, since the other
   * chips need their counts too.
   */
  messages: InboxMessage[];
  questionsOf(category: InboxMessageCategoryType): Question[];
  selectedCategory: InboxMessageCategoryType;
  /**
   * One touch can call this twice, on press-in and on press, so a repeated call with the same
   * category must do no harm.
   */
  onSelectCategory(category: InboxMessageCategoryType): void;
}

export function CategorySelector({
  messages,
  questionsOf,
  selectedCategory,
  onSelectCategory,
}: CategorySelectorProps) {
  const { t } = useSprintfTranslation();
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
      testID={TEST_IDS.inboxPage.categorySelector}
    >
      {categoryChips(messages).map(({ category, unread }) => (
        <PillButton
          key={category}
          role="tab"
          aria-selected={category === selectedCategory}
          variant="listFilter"
          isActive={category === selectedCategory}
          testID={TEST_IDS.inboxPage.getCategoryButton(category)}
          onPressIn={() => onSelectCategory(category)}
          // A screen reader's activation comes without a touch.
          onPress={() => onSelectCategory(category)}
        >
          {`${t(CATEGORIES[category].title)} (${countKnownBy(questionsOf(category), unread)})`}
        </PillButton>
      ))}
    </ScrollView>
  );
}

/**
 * A `ScrollView` grows and shrinks by default; without these zeros the row would compete with the
 * message list for height.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: SPACINGS.c08, paddingHorizontal: SPACINGS.c20, paddingVertical: SPACINGS.c12 },
});
