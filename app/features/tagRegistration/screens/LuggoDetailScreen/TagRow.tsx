/*
 * Draws the top row of the detail page: the tag's picture with its last battery report, an
 * editable name, and the id with a help button. The name text lives in the name object from the
 * parent, so typing and clearing go through name.change and submitting goes through name.save. The
 * row itself holds just whether the field has focus, which switches the text style and swaps the
 * edit button for the clear button.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { formatProTagTime } from '@tarvo/core/domains/tags/formatProTagTime';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { MAX_TAG_NAME_LENGTH } from '@tarvo/core/domains/tags/tagName';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ClearButton } from '@tarvo/ui/atoms/ClearButton';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { TEXT_STYLES } from '@tarvo/ui/tokens/textStyles';
import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { LuggoItemImage } from '../../../tags/components/LuggoItemImage/LuggoItemImage';
import type { LogControl } from './useDetailTaps';
import type { TagName } from './useTagName';

const IDS = TEST_IDS.LuggoTrackMyBaggagePage.luggoDetailScreen;

interface TagRowProps {
  tag: LuggoTag;
  name: TagName;
  logControl: LogControl;
  onInfoPress(): void;
}

export function TagRow({ tag, name, logControl, onInfoPress }: TagRowProps) {
  const { t } = useSprintfTranslation();
  const field = useRef<TextInput>(null);
  // Follows the focus events of the input instead of the edit button, so tapping straight into the
  // text also turns on the editing look.
  const [isEditing, setIsEditing] = useState(false);
  // Worked out from the live text, so the error shows as soon as the field is cleared. Trimming
  // makes a name of three spaces count as blank too.
  const isBlank = name.text.trim() === '';
  // Stays undefined for a basic tag, and for a Pro tag without a battery report; the update line
  // is then left out.
  const reportedAt = isLuggoPro(tag) ? tag.battery?.lastUpdatedTimestamp : undefined;

  // Focusing the field fires onFocus, and that is what sets isEditing. The rename tap is logged
  // here, so focusing the field directly logs nothing.
  function edit() {
    logControl('rename');
    field.current?.focus();
  }

  function showHelp() {
    logControl('info');
    onInfoPress();
  }

  // The translated update text can hold a backslash followed by n as two plain characters; replace
  // turns the first such pair into a real line break. In the input, blurOnSubmit makes the return
  // key submit a multiline field instead of adding a new line.
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        <LuggoItemImage luggo={tag} />
        {!!reportedAt && (
          <Typography variant="luggoProBatteryLevelLastUpdate">
            {t('luggopro_battery_last_update', formatProTagTime(reportedAt)).replace('\\n', '\n')}
          </Typography>
        )}
      </View>
      <View style={styles.texts}>
        <View style={[styles.line, styles.nameLine]}>
          <TextInput
            ref={field}
            aria-label={t('luggo_detail_name_label')}
            value={name.text}
            maxLength={MAX_TAG_NAME_LENGTH}
            multiline
            blurOnSubmit
            numberOfLines={name.text.length > ONE_LINE_LENGTH ? 2 : 1}
            enterKeyHint="done"
            allowFontScaling={false}
            onChangeText={name.change}
            onSubmitEditing={name.save}
            onFocus={() => setIsEditing(true)}
            onBlur={() => setIsEditing(false)}
            style={[
              TEXT_STYLES[isEditing ? 'header5Blue' : 'header5'],
              styles.input,
              isLuggoPro(tag) && styles.narrow,
              isEditing && styles.edited,
              isBlank && styles.blank,
            ]}
          />
          {isEditing ? (
            <ClearButton size={22} onPress={() => name.change('')} testID={IDS.CLOSE_BUTTON} />
          ) : (
            <IconButton
              source="icEdit/icEdit"
              size={30}
              aria-label={t('luggo_detail_rename_label')}
              onPress={edit}
              testID={IDS.EDIT_BUTTON}
            />
          )}
        </View>
        {isBlank && (
          <Typography role="alert" variant="small1" style={styles.error}>
            {t('luggo_detail_error_name_empty')}
          </Typography>
        )}
        <View style={styles.line}>
          <Typography
            variant="small3"
            style={styles.id}
          >{`${t('luggo_detail_tag_id', '').trim()} ${tag.id}`}</Typography>
          <IconButton
            source="icInfo/icInfo"
            size={30}
            aria-label={t('luggo_detail_find_id_title')}
            onPress={showHelp}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * A name of 16 characters keeps one line, one of 17 gets two. It is read during render, after the
 * module has loaded, so it may be declared below the component.
 */
const ONE_LINE_LENGTH = 16;

/**
 * The input has a transparent bottom border at rest, so colouring it does not shift the layout. In
 * the style array blank comes after edited, so an empty field being edited is underlined in red,
 * not blue.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c20 },
  picture: { alignItems: 'center', gap: SPACINGS.c04, maxWidth: 110 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 30, gap: SPACINGS.c04 },
  nameLine: { justifyContent: 'space-between' },
  input: {
    flex: 1,
    paddingVertical: SPACINGS.c04,
    paddingHorizontal: 0,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.transparent,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  narrow: { maxWidth: 200 },
  edited: { borderBottomColor: COLORS.darkBlue },
  blank: { borderBottomColor: COLORS.red },
  error: { color: COLORS.red },
  id: { flexShrink: 1 },
});
