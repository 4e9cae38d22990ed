import { StyleSheet, View, type ViewProps } from 'react-native';
import { LoadingIndicator } from '../atoms/LoadingIndicator';
import { SPACINGS } from '../tokens/spacings';

interface LoadingContainerProps extends Pick<ViewProps, 'style' | 'testID' | 'children'> {
  isLoading?: boolean;
}

/** Stands in for its children while they load. `style` is that of the loading area. */
export function LoadingContainer({ isLoading, style, testID, children }: LoadingContainerProps) {
  if (!isLoading) return children;
  return (
    <View style={[styles.area, style]} testID={testID}>
      <LoadingIndicator />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: SPACINGS.c20 },
});
