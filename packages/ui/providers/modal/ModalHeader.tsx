/*
 * Draws the bar at the top of a modal: a close button, an optional extra element and an optional
 * title. Closing is left to the caller through `onClose`.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../../atoms/IconButton';
import { Typography } from '../../atoms/Typography';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import type { ModalOptions } from './modalContext';

interface ModalHeaderProps extends Pick<ModalOptions, 'title' | 'showDivider' | 'headerLeftElement'> {
  /**
   * Becomes padding inside the header, so that its background also fills the inset.
   */
  topInset: number;
  onClose: () => void;
}

/**
 * `!!title` matters for an empty title: a bare string inside a `View` is an error in React Native.
 */
export function ModalHeader({ title, showDivider, headerLeftElement, topInset, onClose }: ModalHeaderProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={[styles.header, showDivider && styles.divided, { paddingTop: topInset }]}>
      <View style={styles.row}>
        <IconButton
          aria-label={t('close_button')}
          source="closeBlue/closeBlue"
          size={24}
          tintColor={COLORS.white}
          testID={TEST_IDS.global.closeModal}
          onPress={onClose}
        />
        {headerLeftElement}
        {!!title && (
          <Typography role="heading" variant="header7" numberOfLines={2} style={styles.title}>
            {title}
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * The title lies outside the row's flow, which centres it whatever stands beside it, and lets
 * presses through to what it overlaps. With only two children left in the flow, `space-between`
 * puts `headerLeftElement` at the far end.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: COLORS.darkBlue },
  divided: { borderBottomWidth: 1, borderBottomColor: COLORS.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACINGS.c20,
    paddingVertical: SPACINGS.c15,
  },
  title: {
    position: 'absolute',
    left: SPACINGS.c50,
    right: SPACINGS.c50,
    fontSize: 18,
    textAlign: 'center',
    pointerEvents: 'none',
  },
});
