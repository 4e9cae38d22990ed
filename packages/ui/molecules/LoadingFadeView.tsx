/*
 * Switches between a loading indicator and the content, each inside its own fading view, on a
 * white container that stays mounted throughout.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { FadeView } from '../atoms/FadeView';
import { LoadingIndicator } from '../atoms/LoadingIndicator';
import { COLORS } from '../tokens/colors';

interface LoadingFadeViewProps extends ViewProps {
  isLoading?: boolean;
  /**
   * Styles the loading area alone, while `style` goes to the outer container in both states.
   */
  loadingContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Concerns the loading area only; the content's fade does not receive it.
   */
  needFadeOutAnimation?: boolean;
}

export function LoadingFadeView(props: LoadingFadeViewProps) {
  const { isLoading, style, loadingContainerStyle, needFadeOutAnimation = true, children, ...view } = props;
  // The two keys make React mount a new fading view at each switch. Without them it would keep the
  // same one and merely swap its children, as both stand in the same place.
  return (
    <View {...view} style={[styles.container, style]}>
      {isLoading ? (
        <FadeView
          key="loading"
          {...view}
          needFadeOutAnimation={needFadeOutAnimation}
          style={[styles.loading, loadingContainerStyle]}
        >
          <LoadingIndicator />
        </FadeView>
      ) : (
        <FadeView key="content" {...view} style={styles.content}>
          {children}
        </FadeView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: COLORS.white },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1 },
});
