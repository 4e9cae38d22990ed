/*
 * Draws the delete button that a swiped row uncovers, and leaves both the press and the measured
 * layout to `InboxMessageListItem`.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, type ViewProps } from 'react-native';

/**
 * `onLayout` has to stay on the outermost element, since the swipe needs the size of the whole
 * button.
 */
interface RightActionProps extends Pick<ViewProps, 'onLayout'> {
  onDelete(): void;
}

export function InboxMessageListItemRightAction({ onDelete, onLayout }: RightActionProps) {
  const { t } = useSprintfTranslation();
  return (
    <Touchable style={styles.button} onLayout={onLayout} onPress={onDelete}>
      <Typography variant="button3">{t('generic_delete')}</Typography>
    </Touchable>
  );
}

/**
 * The width follows from the translated label and the padding, which is why it is measured and not
 * assumed.
 */
const styles = StyleSheet.create({ button: { justifyContent: 'center', paddingHorizontal: SPACINGS.c20 } });
