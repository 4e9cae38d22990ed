import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Backdrop, type BackdropProps } from '../../atoms/Backdrop';

/** To a screen reader a close button, or nothing where a press does nothing. */
export function SheetBackdrop(props: BackdropProps) {
  const { t } = useSprintfTranslation();
  const isInert = props.pressBehavior === 'none';
  return (
    <Backdrop
      accessible={!isInert}
      accessibilityRole={isInert ? 'none' : 'button'}
      accessibilityLabel={isInert ? null : t('control_close_sheet')}
      accessibilityHint=""
      {...props}
    />
  );
}
