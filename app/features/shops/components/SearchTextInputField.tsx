/*
 * Binds a text field to the query in the shared shop filter atom, so a query changed elsewhere
 * shows up here too. The caller's props are spread last and therefore win over the defaults, value
 * and onChangeText included.
 */
import { shopFilterAtom } from '@tarvo/core/domains/shops/filter/shopFilter';
import { TextInputField, type TextInputFieldProps } from '@tarvo/ui/molecules/TextInputField';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtom } from 'jotai';
import { StyleSheet } from 'react-native';

const IDS = TEST_IDS.shopDinePage.shopDineListingPage.search;

/** Edits the query of the shop filter. */
export function SearchTextInputField(props: TextInputFieldProps) {
  // Updates spread the latest filter, which keeps its other fields. Only leading spaces are
  // dropped: ' tea' is stored as 'tea', but 'tea ' keeps its space so that a second word can
  // follow.
  const [{ queryString }, setShopFilter] = useAtom(shopFilterAtom);
  return (
    <TextInputField
      value={queryString}
      onChangeText={(text) => setShopFilter((filter) => ({ ...filter, queryString: text.trimStart() }))}
      isCustomClearButton
      clearButtonTestID={IDS.SEARCH_INPUT_CLEAR}
      testID={IDS.SEARCH_INPUT}
      placeholderTextColor={COLORS.darkGray}
      textInputContainerStyle={styles.pill}
      textInputStyle={styles.text}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 38,
    paddingHorizontal: SPACINGS.c10,
    borderBottomWidth: 0,
    borderRadius: 50,
    backgroundColor: COLORS.white,
  },
  text: { fontSize: 14, color: COLORS.darkGray },
});
