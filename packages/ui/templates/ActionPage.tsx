import type { ComponentProps, ReactNode } from 'react';
import { PillButton, type PillButtonProps } from '../atoms/PillButton';
import { PageContainer } from './PageContainer';
import { PageWithFoot } from './PageWithFoot';

interface ActionPageProps extends ComponentProps<typeof PageContainer> {
  /** The main button, which floats over the foot of the page. */
  action?: PillButtonProps;
  isActionAboveKeyboard?: boolean;
  /** Stands there in place of the main button. */
  foot?: ReactNode;
}

export function ActionPage({
  action,
  isActionAboveKeyboard,
  foot,
  contentContainerStyle,
  ...pageProps
}: ActionPageProps) {
  return (
    <PageWithFoot
      isAdjustButtonPositionByKeyboard={isActionAboveKeyboard}
      foot={action ? <PillButton variant="primaryBlue" isCompact={false} {...action} /> : foot}
    >
      {(room) => <PageContainer {...pageProps} contentContainerStyle={[room, contentContainerStyle]} />}
    </PageWithFoot>
  );
}
