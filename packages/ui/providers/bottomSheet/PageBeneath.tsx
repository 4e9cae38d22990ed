import { screenReader } from '@tarvo/platform/screenReader';
import { atom, useAtomValue, useSetAtom } from 'jotai';
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

const openSheetsAtom = atom(0);

/** Keeps a phone's screen reader from the page for as long as a sheet's content is drawn. */
export function useCoveredPage() {
  const setOpenSheets = useSetAtom(openSheetsAtom);
  useEffect(() => {
    setOpenSheets((count) => count + 1);
    return () => setOpenSheets((count) => count - 1);
  }, [setOpenSheets]);
}

/** What sheets open over. */
export function PageBeneath({ children }: PropsWithChildren) {
  const isCovered = useAtomValue(openSheetsAtom) > 0;
  return (
    <View
      {...screenReader.coveredPage(isCovered)}
      // Otherwise the phone has no view for it until a sheet opens, and then moves every screen into a new one.
      collapsable={false}
      style={styles.page}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
