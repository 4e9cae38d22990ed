import { FlatList, type FlatListProps, ScrollView, StyleSheet } from 'react-native';

/** A lazy list that scrolls by itself inside a scrolling page. Its parent must limit its height. */
export function NestedList<Item>(props: FlatListProps<Item>) {
  return (
    // React Native takes a list directly inside a page that scrolls the same way for a mistake.
    <ScrollView
      horizontal
      scrollEnabled={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.fullWidth}
    >
      <FlatList
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        initialNumToRender={14}
        maxToRenderPerBatch={12}
        windowSize={7}
        {...props}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fullWidth: { width: '100%' } });
