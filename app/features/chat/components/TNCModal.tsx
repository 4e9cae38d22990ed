/*
 * Shows a dialog over the page with an optional title, a scrolling text and a row of buttons.
 * Plain and rich text can be given together, and the plain one comes first. The dialog holds no
 * state: the caller decides when it is visible and what each button does.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { convertHtmlAnchorsToMarkdown } from '@tarvo/core/text/htmlText';
import { OverlayModal } from '@tarvo/ui/atoms/OverlayModal';
import { PillButton, type PillButtonProps } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { Markdown } from '@tarvo/ui/organisms/Markdown/Markdown';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { TEXT_STYLES } from '@tarvo/ui/tokens/textStyles';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

interface TNCModalProps {
  visible: boolean;
  onRequestClose?(): void;
  title?: string;
  content?: string;
  /** HTML or Markdown. */
  richContent?: string;
  /**
   * They share the row equally. A button's own style is applied last and can change that.
   */
  buttons?: PillButtonProps[];
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * A plain style object and not a StyleProp, because it is spread into the Markdown paragraph
   * style below, where an array would not work.
   */
  contentStyle?: TextStyle;
}

/**
 * The type allows a text style without a size, hence the default that keeps the sum below a
 * number.
 */
const { fontSize = 0 } = TEXT_STYLES.small1;
/**
 * Used by the plain and the rich text alike, so that their lines are equally far apart. A size of
 * 10 would give 13.
 */
const lineHeight = fontSize * 1.3;

/** Closes only through its caller's buttons, or the back key if the caller listens for it. */
export function TNCModal({
  visible,
  onRequestClose,
  title,
  content,
  richContent,
  buttons = [],
  ...looks
}: TNCModalProps) {
  const { t } = useSprintfTranslation();
  // The caller's contentStyle comes last and so overrides the size, line height and colour of rich
  // paragraphs, as it does for plain text.
  const richStyle = {
    body: { ...styles.text, marginTop: -SPACINGS.c10 },
    paragraph: { fontSize, lineHeight, color: COLORS.darkGray, ...looks.contentStyle },
  };

  // The title also names the dialog for screen readers, with a general label when there is none.
  // The scroll area can take the focus, so that long text can be scrolled from a keyboard. The
  // double negations matter: an empty string left as a child of a View is an error in React
  // Native.
  return (
    <OverlayModal aria-label={title || t('control_dialog')} visible={visible} onRequestClose={onRequestClose}>
      <View style={styles.backdrop}>
        <View style={[styles.box, looks.containerStyle]}>
          {!!title && (
            <Typography role="heading" variant="header9" style={[styles.title, looks.titleStyle]}>
              {title}
            </Typography>
          )}
          {!!(content || richContent) && (
            <ScrollView tabIndex={0} persistentScrollbar style={styles.body}>
              {!!content && (
                <Typography variant="small1" style={[styles.text, looks.contentStyle]}>
                  {content}
                </Typography>
              )}
              {!!richContent && (
                <Markdown style={richStyle}>{convertHtmlAnchorsToMarkdown(richContent)}</Markdown>
              )}
            </ScrollView>
          )}
          {buttons.length > 0 && (
            <View style={styles.buttons}>
              {buttons.map((button, index) => (
                <PillButton key={index} {...button} style={[styles.button, button.style]} />
              ))}
            </View>
          )}
        </View>
      </View>
    </OverlayModal>
  );
}

/**
 * Built as the module loads, so lineHeight must be defined above it. The body's maxHeight makes
 * long text scroll and keeps it from pushing the buttons off the screen.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.black40 },
  box: {
    width: '85%',
    padding: SPACINGS.c22,
    paddingBottom: SPACINGS.c15,
    borderRadius: 10,
    backgroundColor: COLORS.white,
  },
  title: { marginBottom: SPACINGS.c20, textAlign: 'center' },
  body: { maxHeight: 330, marginBottom: SPACINGS.c10 },
  text: { lineHeight, paddingHorizontal: SPACINGS.c10 },
  buttons: { flexDirection: 'row', gap: SPACINGS.c12, marginTop: SPACINGS.c15 },
  button: { flex: 1 },
});
