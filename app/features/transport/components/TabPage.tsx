import { ButtonBackdrop } from '@tarvo/ui/atoms/ButtonBackdrop';
import { PillButton, type PillButtonProps } from '@tarvo/ui/atoms/PillButton';
import { usePageContainerFloatingButtonLayout } from '@tarvo/ui/hooks/usePageContainerFloatingButtonLayout';
import { TEST_IDS } from '@tarvo/ui/testIds';
import type { ReactNode } from 'react';
import { PARKING_BUTTON_STYLE } from '../../booking/components/parkingButtonStyle';
import { TransportToAndFromAirportBasePage } from './TransportToAndFromAirportBasePage';

interface TabPageProps {
  title: string;
  children: ReactNode;
  floatingButton?: Pick<PillButtonProps, 'children' | 'isLoading' | 'onPress' | 'testID'>;
}

export function TabPage({ floatingButton, ...page }: TabPageProps) {
  const [contentStyle, buttonStyle, , onButtonLayout] = usePageContainerFloatingButtonLayout();
  return (
    <>
      <TransportToAndFromAirportBasePage
        {...page}
        contentContainerStyle={contentStyle}
        testID={TEST_IDS.toFromAirportPage.landingPage.SCROLL_VIEW}
      />
      {floatingButton && <ButtonBackdrop height={contentStyle.paddingBottom} />}
      {floatingButton && (
        <PillButton
          {...floatingButton}
          variant="primaryBlue"
          isCompact={false}
          isActiveOpacityDisabled
          style={[buttonStyle, PARKING_BUTTON_STYLE]}
          onLayout={onButtonLayout}
        />
      )}
    </>
  );
}
