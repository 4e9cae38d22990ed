/*
 * Asks whether to leave, in a window over the browser. Both buttons log the answer and close the
 * alert, and only the leave button goes on to run handleExit. A press on the dimmed background, or
 * a close request from the system window, counts as staying and is not logged. The alert has no
 * state of its own, so it stays open until the caller answers handleClose by changing visible.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { Pressable, StyleSheet, View } from 'react-native';
import { KivButton } from '../../atoms/KivButton';
import { SystemWindow } from '../../atoms/SystemWindow';
import { Typography } from '../../atoms/Typography';
import { COLORS } from '../../tokens/colors';

interface InAppBrowserAlertProps {
  visible: boolean;
  /**
   * Without a title the heading is left out, and the message serves as the window's accessible
   * name.
   */
  title?: string;
  message: string;
  handleExit: () => void;
  handleClose: () => void;
}

export function InAppBrowserAlert({
  visible,
  title,
  message,
  handleExit,
  handleClose,
}: InAppBrowserAlertProps) {
  const { t } = useSprintfTranslation();

  function exit() {
    logUserAction('Pressed "Exit" button', 'InAppBrowserAlert');
    // The alert closes before the exit action runs, as that action may remove the whole browser.
    // Browser clears its stored action in handleClose, yet handleExit still finds it, because the
    // function belongs to the render in which the action was set.
    handleClose();
    handleExit();
  }

  function stay() {
    logUserAction('Pressed "Stay" button', 'InAppBrowserAlert');
    handleClose();
  }

  return (
    <SystemWindow aria-label={title || message} visible={visible} onRequestClose={handleClose}>
      <View style={styles.screen}>
        <Pressable
          role="button"
          aria-label={t('close_button')}
          onPress={handleClose}
          style={styles.overlay}
        />
        <View style={styles.card}>
          {title ? (
            <Typography role="heading" variant="body6" style={styles.title}>
              {title}
            </Typography>
          ) : null}
          <Typography variant="body6" style={styles.message}>
            {message}
          </Typography>
          <View style={styles.buttons}>
            <KivButton
              buttonLabel={t('webview_dialog_booking_leave')}
              onPress={exit}
              borderColor={COLORS.darkBlue}
              bgColor={COLORS.white}
              textColor={COLORS.darkBlue}
              style={styles.button}
            />
            <KivButton
              buttonLabel={t('webview_dialog_booking_cancel')}
              onPress={stay}
              borderColor={COLORS.darkBlue}
              bgColor={COLORS.darkBlue}
              textColor={COLORS.white}
              style={styles.button}
            />
          </View>
        </View>
      </View>
    </SystemWindow>
  );
}

/**
 * The overlay fills the window and comes before the card, so it lies beneath it. The card is its
 * sibling and not its child, so a press on the card's text does not close the alert. The buttons
 * take 45% each, which leaves a tenth of the row between them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  overlay: { position: 'absolute', inset: 0, backgroundColor: COLORS.black40 },
  card: { width: '90%', padding: 25, borderRadius: 10, alignItems: 'center', backgroundColor: COLORS.white },
  title: { marginBottom: 8, textAlign: 'center' },
  message: { marginBottom: 20, textAlign: 'center' },
  buttons: { marginTop: 15, alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '45%', borderRadius: 30 },
});
