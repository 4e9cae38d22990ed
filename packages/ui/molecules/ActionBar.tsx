/*
 * Shows two icon buttons and keeps no state: the caller passes the bookmark icon to draw and is
 * told of each press on it. Sharing first awaits the caller's own step, then opens the system's
 * sheet with the message.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { shareSheet } from '@tarvo/platform/share';
import { StyleSheet, View } from 'react-native';
import type { ImageKey } from '../assets/images';
import { IconButton } from '../atoms/IconButton';
import { SPACINGS } from '../tokens/spacings';

const debug = debugLogger('tarvo:ui:components:molecules:ActionBar');

/**
 * The icon doubles as the state: the label offers removal for exactly this key, and adding for any
 * other.
 */
const BOOKMARKED: ImageKey = 'icBookmarked/icBookmarked';

interface ActionBarProps {
  /** The filled icon while the item is bookmarked, else the outline. */
  bookmarkSrc: ImageKey;
  /**
   * The icon and its label change once the caller passes another `bookmarkSrc`.
   */
  bookmarkClicked(): void;
  shareMessage: string;
  /** Runs before the share sheet opens. If it fails, the sheet stays shut. */
  onShareButtonPress?(): void | Promise<void>;
  bookmarkTestID: string;
  shareTestID: string;
}

/**
 * One `try` spans both steps, so a failure of the first skips the second. Errors end in the debug
 * log, which lets the button's handler leave the promise unawaited. Without `onShareButtonPress`
 * the sheet opens directly.
 */
async function share({ shareMessage, onShareButtonPress }: ActionBarProps) {
  try {
    await onShareButtonPress?.();
    await shareSheet.share({ message: shareMessage });
  } catch (error) {
    debug('Failed to share:', error);
  }
}

/** The bookmark and share buttons under the picture of a detail screen. */
export function ActionBar(props: ActionBarProps) {
  const { bookmarkSrc, bookmarkClicked, bookmarkTestID, shareTestID } = props;
  const { t } = useSprintfTranslation();

  return (
    <View style={styles.row}>
      <IconButton
        source={bookmarkSrc}
        size={24}
        aria-label={t(bookmarkSrc === BOOKMARKED ? 'action_bar_remove_bookmark' : 'action_bar_add_bookmark')}
        testID={bookmarkTestID}
        style={styles.button}
        onPress={() => bookmarkClicked()}
      />
      <IconButton
        source="Flight_Details/icShare/icShare"
        size={24}
        aria-label={t('action_bar_share')}
        testID={shareTestID}
        style={styles.button}
        onPress={() => share(props)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  button: { marginEnd: SPACINGS.c12, marginVertical: SPACINGS.c04 },
});
