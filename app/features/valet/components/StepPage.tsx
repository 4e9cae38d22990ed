/*
 * Gives steps that tell the driver one thing a common layout, in which the caller supplies the
 * content and the button's behaviour. It keeps no state of its own.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { PillButton, type PillButtonProps } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

interface StepPageProps extends PropsWithChildren {
  image: ImageKey;
  imageSize?: number;
  title: string;
  button: PillButtonProps;
  testID?: string;
}

/** A picture, a sentence and one button, with whatever the step needs between them. */
export function StepPage({ image, imageSize, title, button, testID, children }: StepPageProps) {
  // The bottom padding comes from a hook called inside the JSX, so it must stay unconditional. The
  // button's props are spread after the defaults, which lets a caller override the blue variant or
  // the full size.
  return (
    <PageContainer
      contentContainerStyle={[styles.content, { paddingBottom: useFloatingButtonClearance() }]}
      testID={testID}
    >
      <Picture name={image} size={imageSize} style={styles.image} />
      <Typography role="heading" variant="header3" style={styles.title}>
        {title}
      </Typography>
      {children}
      <PillButton variant="primaryBlue" isCompact={false} {...button} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACINGS.c24 },
  image: { alignSelf: 'center', marginTop: SPACINGS.c10 },
  title: { textAlign: 'center' },
});
