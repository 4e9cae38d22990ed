/*
 * A bottom sheet with three choices: the user guide, the FAQ and cancel. The first two call back
 * to the parent, and each of the three closes the sheet.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import type { SheetProps } from '../hooks/useSheets';

interface HelpOptionsSheetProps extends SheetProps {
  onUserGuidePress(): void;
  onFAQPress(): void;
  isActiveOpacityDisabled?: boolean;
}

export function HelpOptionsSheet({
  onUserGuidePress,
  onFAQPress,
  isActiveOpacityDisabled,
  ...sheet
}: HelpOptionsSheetProps) {
  const { t } = useSprintfTranslation();
  // Shared by the three buttons. Cancel needs nothing more than this, and so has no `onPress`.
  const closing = { dismissOnPress: true, isActiveOpacityDisabled };
  // `sheet` comes first here, so the buttons below cannot be replaced through it.
  return (
    <CustomBottomSheetModal
      {...sheet}
      buttons={[
        { ...closing, children: t('scan_qrcode_more_action_luggo_user_guide'), onPress: onUserGuidePress },
        { ...closing, children: t('track_my_baggage_more_action_faq'), onPress: onFAQPress },
        { ...closing, children: t('luggo_register_lost_cancel'), variant: 'secondaryWhite' },
      ]}
    />
  );
}
