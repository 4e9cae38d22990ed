import type { ComponentProps } from 'react';
import { ButtonBackdrop } from '../atoms/ButtonBackdrop';
import { PillButton, type PillButtonProps } from '../atoms/PillButton';
import { usePageContainerFloatingButtonLayout } from '../hooks/usePageContainerFloatingButtonLayout';
import { PageContainer } from './PageContainer';

interface ActionPageProps extends ComponentProps<typeof PageContainer> {
  /** The main button, which floats over the foot of the page. */
  action?: PillButtonProps;
  isActionAboveKeyboard?: boolean;
}

export function ActionPage({
  action,
  isActionAboveKeyboard,
  contentContainerStyle,
  ...pageProps
}: ActionPageProps) {
  const [roomForButton, buttonStyle, , onButtonLayout] = usePageContainerFloatingButtonLayout({
    isAdjustButtonPositionByKeyboard: isActionAboveKeyboard,
  });
  return (
    <>
      <PageContainer {...pageProps} contentContainerStyle={[roomForButton, contentContainerStyle]} />
      {action && <ButtonBackdrop height={roomForButton.paddingBottom} />}
      {action && (
        <PillButton
          variant="primaryBlue"
          isCompact={false}
          {...action}
          style={[buttonStyle, action.style]}
          onLayout={onButtonLayout}
        />
      )}
    </>
  );
}
