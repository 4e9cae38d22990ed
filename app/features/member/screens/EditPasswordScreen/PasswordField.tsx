/*
 * Renders a field for a new password that masks its text until the eye button is pressed, and
 * hands its native input to the parent as the focus comes and goes. Whether the text is revealed
 * is state of each field, so two fields on one screen are revealed independently.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { TextInputField, type TextInputFieldProps } from '@tarvo/ui/molecules/TextInputField';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

interface PasswordFieldProps extends TextInputFieldProps {
  /** Given the input when it gains the focus, and null when it loses it. */
  onFocusChange(input: TextInput | null): void;
}

/**
 * The caller's props are spread first and the fixed ones follow, so a caller can't switch off the
 * masking or replace the focus handlers.
 */
export function PasswordField({ onFocusChange, ...field }: PasswordFieldProps) {
  const { t } = useSprintfTranslation();
  const input = useRef<TextInput>(null);
  const [isRevealed, setIsRevealed] = useState(false);
  // The icon stands for what a press will do, not for the present state: masked text has the open
  // eye.
  const Icon = isRevealed ? EyeOff : Eye;
  return (
    <TextInputField
      {...field}
      ref={input}
      secureTextEntry={!isRevealed}
      autoCapitalize="none"
      autoComplete="new-password"
      autoCorrect={false}
      isClearable={false}
      onFocus={() => onFocusChange(input.current)}
      onBlur={() => onFocusChange(null)}
      suffixElement={
        <Touchable
          aria-label={t(isRevealed ? 'member_hide_password_label' : 'member_show_password_label')}
          hitSlop={SPACINGS.c10}
          onPress={() => setIsRevealed(!isRevealed)}
        >
          <Icon size={24} color={COLORS.darkGray} />
        </Touchable>
      }
    />
  );
}
