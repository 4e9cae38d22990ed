/*
 * Lets the user choose shop filters in collapsible sections built from useFilterData. Each tap
 * replaces a local draft, and both the marks and the summary beside each section title are derived
 * from it. Submitting writes the draft to the shared filter state and then calls the onFiltered
 * route parameter. Which sections are open is separate state, so changing or resetting the draft
 * does not fold them.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import {
  describeFilter,
  selectedLabels,
  withOptionToggled,
} from '@tarvo/core/domains/shops/filter/editFilter';
import {
  choicesOf,
  DEFAULT_SHOP_FILTER,
  useShopFilterState,
} from '@tarvo/core/domains/shops/filter/shopFilter';
import { useFilterData } from '@tarvo/core/domains/shops/filter/useFilterData';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { toggleItem } from '@tarvo/core/lists/items';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { CollapsibleSection } from '@tarvo/ui/molecules/CollapsibleSection/CollapsibleSection';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { LayoutAnimation, StyleSheet } from 'react-native';
import { MultiSelectOption } from './MultiSelectOption';

const IDS = TEST_IDS.shopDinePage.shopAndDineFilterModal;

/** Edits a copy of the filter, which counts only once it is selected. */
export function ShopAndDineFilterScreen({ route }: ScreenProps<'ShopAndDineFilterScreen'>) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const sections = useFilterData();
  const [shopFilter, setShopFilter] = useShopFilterState();
  // The shared filter is read as the starting value only; if it changes while this screen is
  // mounted, the edits made here are kept.
  const [draft, setDraft] = useState(shopFilter);
  // Ids of the open sections. It starts empty, so the screen opens with every section folded, and
  // several can be open at once.
  const [expanded, setExpanded] = useState<string[]>([]);

  useHeaderNavigationV2({ headerTitle: t('shop_and_dine_filter_title') });
  useLogPageEvent({ pageName: 'shopDineFilter', firebase: { eventType: 'screen' } });

  function toggleSection(id: string) {
    // configureNext applies to the next layout change only, so it has to come before the state
    // update that folds or unfolds the section.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setExpanded(toggleItem(expanded, id));
  }

  // Touches the draft alone. The defaults take effect only on submitting, so leaving after a reset
  // keeps the earlier filter in force.
  function reset() {
    logTap('shopDineFilterResetAll');
    setDraft(DEFAULT_SHOP_FILTER);
  }

  function apply() {
    // Described from the draft, because shopFilter still holds the previous choice at this point.
    logTap('shopDineFilterApply', { filter: describeFilter(draft) });
    // The filter is set before the callback runs, so whatever onFiltered starts comes after the
    // update was requested. Nothing here navigates; that is left to the callback, which is
    // optional.
    setShopFilter(draft);
    route.params?.onFiltered?.();
  }

  // Marks are read with choicesOf and changed with withOptionToggled, both on the same draft. The
  // isMulti flag affects only how a row looks and is announced; withOptionToggled receives just
  // the section and option ids, so a limit of one choice per section has to be kept there.
  return (
    <ActionPage
      hasContentPadding={false}
      contentContainerStyle={styles.list}
      testID={IDS.FILTER_MODAL_VIEW}
      action={{
        children: t('shop_and_dine_filter_submit_button'),
        throttleMs: 1000,
        onPress: apply,
        testID: IDS.SELECT_BUTTON,
      }}
    >
      {sections.map((section) => (
        <CollapsibleSection
          key={section.id}
          title={section.title}
          value={selectedLabels(draft, section)}
          isExpanded={expanded.includes(section.id)}
          onToggle={() => toggleSection(section.id)}
          separatorStyle={styles.separator}
          testID={IDS.getFilterCategoryId(section.id)}
          valueTestID={IDS.getFilterValueId(section.id)}
        >
          {section.options.map(({ id, label }) => (
            <MultiSelectOption
              key={id}
              label={label}
              isMulti={section.isMulti}
              isSelected={choicesOf(draft, section.id).includes(id)}
              onSelect={() => setDraft(withOptionToggled(draft, section.id, id))}
              testID={IDS.getFilterOptionId(section.id, id)}
            />
          ))}
        </CollapsibleSection>
      ))}
      <Touchable onPress={reset} style={styles.reset} testID={IDS.RESET_ALL_BUTTON}>
        <Typography variant="button7">{t('shop_and_dine_filter_reset_button')}</Typography>
      </Touchable>
    </ActionPage>
  );
}

/**
 * The page's own content padding is switched off, so the separators and the reset button bring
 * their own insets.
 */
const styles = StyleSheet.create({
  list: { gap: SPACINGS.c10 },
  separator: {
    height: 1,
    marginVertical: SPACINGS.c10,
    marginLeft: SPACINGS.c15,
    marginRight: 25,
    opacity: 0.5,
    backgroundColor: COLORS.mediumGray,
  },
  reset: { alignSelf: 'flex-start', marginTop: SPACINGS.c10, padding: SPACINGS.c16 },
});
