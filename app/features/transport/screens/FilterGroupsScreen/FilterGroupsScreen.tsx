/*
 * Lets the user pick options in collapsible groups and passes the choice on when the apply button
 * is pressed. The selection is a list of id lists, one for each group and tied to it by position.
 * Until it is applied, it lives only in this component's state. A selection without any ids stands
 * for everything: selectAll produces it, the checkbox at the top shows it, and apply logs it as
 * 'All'.
 */
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import {
  labelsOfSelected,
  type TFilterGroup,
  type TFilterOption,
  toggleGroupOption,
} from '@tarvo/core/domains/schedules/filterGroups';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { CheckboxRow } from '@tarvo/ui/molecules/CheckboxRow';
import { CollapsibleSection } from '@tarvo/ui/molecules/CollapsibleSection/CollapsibleSection';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { xor } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const SOURCE = 'FilterGroupsScreen';
const IDS = TEST_IDS.publicBusCellPage.filterGroupsScreen;
/**
 * The keys must equal the group ids, because a section's test identifier is looked up by group.id.
 */
const SECTION_IDS = {
  ardevine: IDS.ARDEVINE_SECTION,
  pellomar: IDS.PELLOMAR_SECTION,
  velmoraIsland: IDS.VELMORA_ISLAND_SECTION,
};

/** Hands the selection to its caller, whose business it is to leave the screen. */
export function FilterGroupsScreen({ route: { params } }: ScreenProps<'FilterGroupsScreen'>) {
  const { groups, selectAllLabel } = params;
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // The initial selection is read on the first render only, so a later change of the params does
  // not overwrite what the user has picked.
  const [picked, setPicked] = useState(params.initialSelectedOptions ?? []);
  const [openGroups, setOpenGroups] = useState<string[]>([]);
  // Brings the state to one list per group: after selectAll the state is [], which two groups turn
  // into [[], []]. The code below reads this value and not the state, so each index has a list.
  const selection = groups.map((_group, index) => picked[index] ?? []);
  // A group's own 'all' option is an ordinary id here, so [['all'], []] does not count as
  // everything being selected.
  const isAllSelected = selection.flat().length === 0;

  useLogPageEvent({ pageName: 'publicBusFilterScreen', firebase: { eventType: 'screen' } });
  useHeaderNavigationV2({
    headerTitle: t('bus_route_filter_title'),
    headerLeftButtonType: 'back',
    headerLeftButtonTestID: IDS.HEADER_LEFT_BUTTON,
  });

  function toggle(group: TFilterGroup, { id, label }: TFilterOption) {
    logUserAction(`Pressed filter option: "${label}" (${id})`, SOURCE);
    // Only the pressed group's list goes through toggleGroupOption, and the others are kept as
    // they are. Groups are compared by identity, so the argument must be the very object from the
    // params.
    setPicked(
      selection.map((ids, index) => (groups[index] === group ? toggleGroupOption(group, ids, id) : ids)),
    );
  }

  // Clears the choice and closes the sections. The checkbox calls this directly, while reset wraps
  // it with logging.
  function selectAll() {
    setPicked([]);
    setOpenGroups([]);
  }

  function reset() {
    logUserAction('Pressed "Reset" button', SOURCE);
    selectAll();
    logTap('publicBusFilterResetAll');
  }

  function apply() {
    logUserAction('Pressed "Apply" button', SOURCE);
    // The caller gets the full list with one entry per group, empty ones included. The analytics
    // text loses that grouping: [['hill', 'quay'], ['west']] is logged as 'hill,quay,west'.
    params.onApplyFilters(selection);
    const selected = isAllSelected ? 'All' : selection.flat().join(',');
    logTap('publicBusFilterApply', { selected });
  }

  // The checkbox for everything is shown only if the params give it a label.
  return (
    <ActionPage
      hasContentPadding={false}
      action={{
        children: params.applyFiltersButtonLabel,
        onPress: apply,
        testID: IDS.APPLY_FILTERS_BUTTON,
      }}
    >
      <View style={params.containerStyle}>
        <View style={params.contentStyle}>
          {selectAllLabel ? (
            <CheckboxRow
              label={selectAllLabel}
              value={isAllSelected}
              style={styles.row}
              onPress={selectAll}
            />
          ) : null}
          {groups.map((group, index) => {
            const ids = selection[index] ?? [];
            // Open sections are tracked by group id, not by position. The xor in onToggle adds an
            // absent id and removes a present one, so several sections can be open at once.
            const isExpanded = openGroups.includes(group.id);
            // The subtitle sums up a closed section once something is selected in any group. With
            // [['hill', 'quay'], []] the first group shows the labels of hill and quay, and the
            // second shows noOptionsLabel. An open section needs no summary, as its checkboxes are
            // visible.
            return (
              <CollapsibleSection
                key={group.id}
                title={group.title}
                subtitle={
                  isAllSelected || isExpanded
                    ? undefined
                    : labelsOfSelected(group, ids) || params.noOptionsLabel
                }
                isExpanded={isExpanded}
                onToggle={() => setOpenGroups((open) => xor(open, [group.id]))}
                testID={lookUp(SECTION_IDS, group.id)}
              >
                {group.options.map((option) => (
                  <CheckboxRow
                    key={option.id}
                    label={option.label}
                    value={ids.includes(option.id)}
                    style={styles.row}
                    onPress={() => toggle(group, option)}
                  />
                ))}
              </CollapsibleSection>
            );
          })}
          <Touchable testID={IDS.RESET_BUTTON} style={styles.reset} onPress={reset}>
            <Typography variant="button7">{params.resetLabel}</Typography>
          </Touchable>
        </View>
      </View>
    </ActionPage>
  );
}

const styles = StyleSheet.create({
  // In line with the texts of the sections' headers.
  row: { paddingHorizontal: 14 },
  reset: { alignSelf: 'center', padding: SPACINGS.c20 },
});
