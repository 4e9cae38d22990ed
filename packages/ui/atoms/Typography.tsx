/*
 * Draws text in a named variant and decides how its italics are made. On iOS, a text that is
 * italic or is to be slanted by character goes through `IosItalicText`, which picks the way by
 * language; other texts go straight to `PlainText`. `PlainText` also mounts `Voice` beside alerts
 * and live texts to have them announced.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { Children, isValidElement, type ReactNode } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { TEXT_STYLES, type TextVariant } from '../tokens/textStyles';
import { CharacterItalicText } from './CharacterItalicText';

export interface TypographyProps extends TextProps {
  variant?: TextVariant;
  /** Slants each character by itself, so that a text of several lines keeps a straight margin. */
  isCharacterItalicTextEnabled?: boolean;
}

const SKEW_ANGLE = -12;
const SLANTED: TextStyle = { fontStyle: 'normal', transform: [{ skewX: `${SKEW_ANGLE}deg` }] };

/**
 * Looks at a single style object. In an array `'fontStyle' in style` is false, so a nested italic
 * goes unnoticed.
 */
const isItalic = (style: StyleProp<TextStyle>) =>
  Boolean(style && 'fontStyle' in style && style.fontStyle === 'italic');

export function Typography({
  variant = 'body1',
  style,
  isCharacterItalicTextEnabled,
  ...props
}: TypographyProps) {
  const styles = [TEXT_STYLES[variant], style];
  // Only a plain string can be split into characters. With elements or several children the flag
  // has no effect.
  const isPerCharacter = Boolean(isCharacterItalicTextEnabled) && typeof props.children === 'string';

  // The language hook sits in a component of its own because hooks may not be called
  // conditionally.
  if (isIOS() && (isPerCharacter || styles.some(isItalic))) {
    return <IosItalicText {...props} style={styles} isPerCharacter={isPerCharacter} />;
  }
  return <PlainText {...props} style={styles} />;
}

function PlainText(props: TextProps) {
  const isAlert = props.role === 'alert';
  // The caller's props follow the defaults, so a text can turn font scaling back on.
  return (
    <>
      <Text suppressHighlighting allowFontScaling={false} lineBreakStrategyIOS="hangul-word" {...props} />
      {(isAlert || props['aria-live']) && <Voice isAlert={isAlert}>{props.children}</Voice>}
    </>
  );
}

/** Phones read nothing out by its role, and drop a text's `aria-live`. */
function Voice({ isAlert, children }: { isAlert: boolean; children: ReactNode }) {
  // Nested elements are not announced: `Gate <Text>5</Text>` is spoken as `Gate`.
  const words = Children.toArray(children).filter((child) => !isValidElement(child));
  useAnnouncement(words.join(''), isAlert);
  return null;
}

/** iOS has no italic faces for Chinese, Japanese or Korean, so there the text is skewed instead. */
function IosItalicText({ isPerCharacter, style, ...props }: TextProps & { isPerCharacter: boolean }) {
  const language = useLanguage();

  if (language === 'en') return <PlainText {...props} style={style} />;
  // `SLANTED` has to come last, since it also sets the `fontStyle` of the styles before it back to
  // normal.
  if (!isPerCharacter) return <PlainText {...props} style={[style, SLANTED]} />;
  return (
    <CharacterItalicText skewAngle={SKEW_ANGLE} textStyle={style}>
      {String(props.children)}
    </CharacterItalicText>
  );
}
