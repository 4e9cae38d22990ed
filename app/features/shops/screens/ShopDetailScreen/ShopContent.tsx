/*
 * Shows a single store's rows directly, and several stores as collapsible sections titled by
 * address. The open ones are kept as a list of ids, so more than one can be open at a time.
 */
import type { ShopDetails } from '@tarvo/core/domains/shops/shopDetails';
import { toggleItem } from '@tarvo/core/lists/items';
import { CollapsibleSection } from '@tarvo/ui/molecules/CollapsibleSection/CollapsibleSection';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { StoreRows } from './StoreRows';

/** A chain's stores each get a section, closed at first. */
export function ShopContent({ shops }: { shops: ShopDetails[] }) {
  const [openIds, setOpenIds] = useState<string[]>([]);
  const [first] = shops;
  // An empty list, as for an unknown brand, leaves first undefined and draws nothing.
  if (shops.length <= 1) return first ? <StoreRows store={first} /> : null;

  return shops.map((store) => (
    <CollapsibleSection
      key={store.uniqueId}
      title={store.address}
      isExpanded={openIds.includes(store.uniqueId)}
      onToggle={() => setOpenIds(toggleItem(openIds, store.uniqueId))}
      headerStyle={styles.header}
      separatorStyle={styles.separator}
    >
      <StoreRows store={store} />
    </CollapsibleSection>
  ));
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: SPACINGS.c20 },
  separator: { marginHorizontal: SPACINGS.c20 },
});
