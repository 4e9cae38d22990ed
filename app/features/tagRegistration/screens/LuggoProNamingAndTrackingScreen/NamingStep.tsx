/*
 * Asks for the name of the tag and offers the button that starts its registration. The text lives
 * in the parent; this step filters what is typed and remembers whether anything has been entered,
 * which decides the look of the button. While the parent is busy, the field is locked and the
 * button shows a loading state.
 */
import { isAcceptedProTagName, MAX_TAG_NAME_LENGTH } from '@tarvo/core/domains/tags/tagName';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { HorizontalFillButton } from '@tarvo/ui/atoms/HorizontalFillButton';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FloatingLabelInput } from './FloatingLabelInput';

interface NamingStepProps {
  tagId: string;
  name: string;
  isBusy: boolean;
  onNameChange(name: string): void;
  onConfirm(): void;
}

export function NamingStep({ tagId, name, isBusy, onNameChange, onConfirm }: NamingStepProps) {
  const { t } = useSprintfTranslation();
  const [isEdited, setIsEdited] = useState(false);

  // A rejected text is dropped whole. As the field is controlled, it keeps showing the last
  // accepted name.
  function change(text: string) {
    if (!isAcceptedProTagName(text)) return;
    onNameChange(text);
    setIsEdited(true);
  }

  // Skips the name check and resets isEdited as well, so the button goes back to its grey look.
  function clear() {
    onNameChange('');
    setIsEdited(false);
  }

  // The button's colour follows isEdited alone, but pressing it also needs a name that is not
  // empty. The floating label is hidden and the placeholder stands in for it, yet its sizes still
  // count towards the field's height: 14 + 16 + 2 * 6 + 8 = 50.
  return (
    <ActionPage
      isActionAboveKeyboard
      contentContainerStyle={styles.page}
      foot={
        <HorizontalFillButton
          name={t('luggo_register_name_button_add')}
          isPressable={isEdited && name !== ''}
          isLoading={isBusy}
          onPress={onConfirm}
          buttonStyle={{ backgroundColor: isEdited ? COLORS.darkBlue : COLORS.lightGray }}
          textStyle={{ color: isEdited ? COLORS.white : COLORS.darkGray }}
        />
      }
    >
      <View style={styles.row}>
        <Picture name="LuggoPro/luggoPro/lgpTag" width={40} height={60} />
        <View style={styles.question}>
          <Typography variant="button4">{t('luggo_register_tag_id_header', tagId)}</Typography>
          <Typography role="heading" variant="header5">
            {t('luggo_register_name_header')}
          </Typography>
        </View>
      </View>
      <Typography variant="button4">{t('luggo_register_name_disclaimer')}</Typography>
      <FloatingLabelInput
        label={t('luggo_register_name_title')}
        placeholder={t('luggo_register_name_hint')}
        labelStyle={styles.hidden}
        inputStyle={!name && styles.hint}
        nomalLabelSize={14}
        smallLabelSize={14}
        labelInputGap={8}
        paddingHorizontal={0}
        value={name}
        maxLength={MAX_TAG_NAME_LENGTH}
        editable={!isBusy}
        onChangeText={change}
        onClosePress={clear}
      />
    </ActionPage>
  );
}

/**
 * The hint style applies while the name is empty and sets the placeholder at 14; typed text goes
 * back to the field's default of 16.
 */
const styles = StyleSheet.create({
  page: { gap: SPACINGS.c16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c16, marginTop: SPACINGS.c12 },
  question: { flex: 1, gap: SPACINGS.c04 },
  hidden: { display: 'none' },
  hint: { fontSize: 14 },
});
