/*
 * Offers the same choice of language in two shapes, a wheel and a scrolling list of radio rows.
 * Both are controlled: they show the selected code they are given and report a new one through
 * onChoose, without keeping it themselves.
 */
import { LANGUAGES, type LanguageCode } from '@tarvo/core/language/languages';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { WheelPicker } from '@tarvo/platform/wheelPicker';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import Check from 'lucide-react-native/icons/check';
import { ScrollView, StyleSheet } from 'react-native';

/**
 * Must keep the order and length of LANGUAGES, because the wheel reports an index that select
 * looks up there.
 */
const WHEEL_OPTIONS = LANGUAGES.map(({ code, label }) => ({ value: code, label }));

interface LanguagePickerProps {
  selected: LanguageCode;
  onChoose(code: LanguageCode): void;
}

export function LanguageWheel({ selected, onChoose }: LanguagePickerProps) {
  const { t } = useSprintfTranslation();

  function select(index: number) {
    // An index outside the list yields undefined and is ignored.
    const language = LANGUAGES[index];
    if (language) onChoose(language.code);
  }

  return (
    <WheelPicker
      aria-label={t('language_settings_select_language')}
      options={WHEEL_OPTIONS}
      selectedValue={selected}
      onSelect={select}
    />
  );
}

export function LanguageDropDown({ selected, onChoose }: LanguagePickerProps) {
  // nestedScrollEnabled lets the list scroll on Android even inside another scroll view.
  return (
    <ScrollView nestedScrollEnabled role="radiogroup" style={styles.list}>
      {LANGUAGES.map(({ code, label }) => (
        <Touchable
          key={code}
          role="radio"
          aria-checked={code === selected}
          style={[styles.row, code === selected && styles.selectedRow]}
          onPress={() => onChoose(code)}
        >
          <Typography variant={code === selected ? 'body2' : 'body1'}>{label}</Typography>
          {code === selected && <Check color={COLORS.white} size={20} />}
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * The list grows with its rows up to 200 and scrolls beyond that.
 */
const styles = StyleSheet.create({
  list: { maxHeight: 200 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: SPACINGS.c40,
    paddingHorizontal: SPACINGS.c16,
  },
  selectedRow: { backgroundColor: COLORS.darkBlue },
});
