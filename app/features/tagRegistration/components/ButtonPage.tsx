/*
 * Lays out a page with an optional main button floating over its end. One hook supplies both the
 * padding of the content and the style of the button, so that the two fit together.
 */
import { ButtonBackdrop } from '@tarvo/ui/atoms/ButtonBackdrop';
import type { PillButtonProps } from '@tarvo/ui/atoms/PillButton';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { usePageContainerFloatingButtonLayout } from '@tarvo/ui/hooks/usePageContainerFloatingButtonLayout';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import type { ComponentProps } from 'react';

interface ButtonPageProps extends ComponentProps<typeof PageContainer> {
  /** The page's main action, which floats over its end. */
  button?: PillButtonProps;
  isButtonAboveKeyboard?: boolean;
}

export function ButtonPage({
  button,
  isButtonAboveKeyboard,
  contentContainerStyle,
  ...pageProps
}: ButtonPageProps) {
  // `onButtonLayout` feeds the button's layout back to the hook. The third entry of its result is
  // not used here.
  const [contentStyle, buttonStyle, , onButtonLayout] = usePageContainerFloatingButtonLayout({
    isAdjustButtonPositionByKeyboard: isButtonAboveKeyboard,
  });
  // `contentStyle` follows the caller's style, so its bottom padding wins, and the backdrop is
  // given the same height. The props in `button` are spread last: they can change the variant, but
  // a `style` or `onLayout` among them would replace the one from the hook.
  return (
    <>
      <PageContainer contentContainerStyle={[contentContainerStyle, contentStyle]} {...pageProps} />
      {button && <ButtonBackdrop height={contentStyle.paddingBottom} />}
      {button && (
        <PillButton
          variant="primaryBlue"
          isCompact={false}
          style={buttonStyle}
          onLayout={onButtonLayout}
          {...button}
        />
      )}
    </>
  );
}
