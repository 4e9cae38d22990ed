/*
 * Lays out a scrolling page with an optional main button floating over its foot. The layout hook
 * ties the two together: the button reports its size through onButtonLayout, and the hook supplies
 * the padding that keeps the last content clear of it.
 */
import { ButtonBackdrop } from '@tarvo/ui/atoms/ButtonBackdrop';
import { PillButton, type PillButtonProps } from '@tarvo/ui/atoms/PillButton';
import { usePageContainerFloatingButtonLayout } from '@tarvo/ui/hooks/usePageContainerFloatingButtonLayout';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

interface ActionPageProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The main button, which floats over the foot of the page. */
  action?: PillButtonProps;
  hasContentPadding?: boolean;
}

/**
 * A caller's contentContainerStyle comes last, so a paddingBottom in it would replace the room for
 * the button. Variant and isCompact can be overridden through action, but its onLayout cannot,
 * because the hook needs that event.
 */
export function ActionPage({ action, contentContainerStyle, ...pageProps }: ActionPageProps) {
  const [roomForButton, buttonStyle, , onButtonLayout] = usePageContainerFloatingButtonLayout();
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
