/*
 * Draws the pressable title row of a collapsible section, with an optional value, a subtitle and
 * an arrow. The open state belongs to the parent: a press reports the state it asks for, and
 * nothing here changes until isExpanded comes back changed.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '../../atoms/Typography';
import { useIsFirstPress } from '../../hooks/useIsFirstPress';
import { SPACINGS } from '../../tokens/spacings';
import type { TextVariant } from '../../tokens/textStyles';
import { Chevron } from './Chevron';

/**
 * Presses that follow an accepted one within this time are dropped, so a double tap does not open
 * a section and close it again at once.
 */
const PRESS_LOCK_MS = 500;

export interface CollapsibleHeaderProps {
  title?: string;
  headerTextVariant?: TextVariant;
  /** Shown under the title while collapsed, or beside it at all times. */
  value?: string;
  valueTextVariant?: TextVariant;
  valueTestID?: string;
  /**
   * Gives the title and the value equal halves of the row, with the value aligned right. It also
   * keeps the value in view while the section is open.
   */
  isValueBesideTitle?: boolean;
  /**
   * Unlike a value under the title, it stays visible in both states.
   */
  subtitle?: string;
  isExpanded: boolean;
  /**
   * Gets the opposite of isExpanded. Without this handler a press changes nothing.
   */
  onToggle?(isExpanded: boolean): void;
  /**
   * The arrow points right while collapsed and down while open, instead of down and then up.
   */
  isDefaultRightArrow?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function CollapsibleHeader({
  title,
  headerTextVariant = 'button2',
  value,
  valueTextVariant = 'small1',
  valueTestID,
  isValueBesideTitle = false,
  subtitle,
  isExpanded,
  onToggle,
  isDefaultRightArrow = false,
  headerStyle,
  testID,
}: CollapsibleHeaderProps) {
  // The check has to run at the time of the press, inside onPress, because calling it is what
  // tells a first press from a repeated one.
  const isFirstPress = useIsFirstPress(PRESS_LOCK_MS);

  return (
    <Pressable
      role="button"
      aria-expanded={isExpanded}
      onPress={() => isFirstPress() && onToggle?.(!isExpanded)}
      style={[styles.header, headerStyle]}
      testID={testID}
    >
      <View style={[styles.row, styles.fullWidth]}>
        <View style={[styles.texts, isValueBesideTitle && styles.row]}>
          <Typography variant={headerTextVariant} numberOfLines={1} style={isValueBesideTitle && styles.half}>
            {title}
          </Typography>
          {Boolean(value) && (!isExpanded || isValueBesideTitle) && (
            <Typography
              variant={valueTextVariant}
              numberOfLines={1}
              style={isValueBesideTitle && [styles.half, styles.atEnd]}
              testID={valueTestID}
            >
              {value}
            </Typography>
          )}
        </View>
        <Chevron isExpanded={isExpanded} isRightArrow={isDefaultRightArrow} />
      </View>
      {Boolean(subtitle) && <Typography variant="small3Gray">{subtitle}</Typography>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', gap: SPACINGS.c04, padding: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08 },
  fullWidth: { width: '100%' },
  texts: { flex: 1, gap: SPACINGS.c04 },
  half: { flex: 1 },
  atEnd: { textAlign: 'right' },
});
