/*
 * A dropdown that unfolds in place: the header row shows the chosen label and toggles the list
 * beneath it. It starts open with nothing chosen. The choice is kept in here and reported only
 * through the option's onPress, so a parent cannot set or reset it by props.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ExpandableView } from '@tarvo/ui/atoms/ExpandableView';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface MenuOption {
  label: string;
  onPress(): void;
  /**
   * Doubles as the React key of the option, so it has to be unique within one menu.
   */
  testID: string;
}

export function ValetParkingOptionsMenu({
  options,
  defaultTitle,
}: {
  options: MenuOption[];
  defaultTitle?: string;
}) {
  const { t } = useSprintfTranslation();
  const [isOpen, setIsOpen] = useState(true);
  // A position in options, which therefore have to keep their order while the menu is mounted.
  const [chosen, setChosen] = useState<number>();
  // Looked up on each render instead of being stored, so the title follows a change of language.
  // Undefined matches no position, while 0 is a valid choice. With neither a choice nor a
  // defaultTitle, the header shows a placeholder and its aria-label uses the enquiry title.
  const title = options.find((_option, position) => position === chosen)?.label ?? defaultTitle;

  // Picking the option that is already chosen calls its onPress again.
  function choose(position: number) {
    setChosen(position);
    setIsOpen(false);
    options[position]?.onPress();
  }

  return (
    <View style={styles.menu}>
      <Touchable
        aria-label={title ?? t('valet_parking_edit_almost_expired_booking_enquiry_title')}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <Typography variant="button2" style={styles.title}>
          {title ?? t('generic_empty_value_placeholder')}
        </Typography>
        <Picture name="icChevronDown/icChevronDown" />
      </Touchable>
      <ExpandableView isExpanded={isOpen}>
        {options.map(({ label, testID }, position) => (
          <Touchable
            key={testID}
            onPress={() => choose(position)}
            style={[styles.row, styles.option]}
            testID={testID}
          >
            <Typography variant="body4">{label}</Typography>
          </Touchable>
        ))}
      </ExpandableView>
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { borderWidth: 1, borderRadius: 8, borderColor: COLORS.darkGray },
  row: { flexDirection: 'row', alignItems: 'center', padding: SPACINGS.c16 },
  title: { flex: 1 },
  option: { borderTopWidth: 1, borderTopColor: COLORS.lightGray },
});
