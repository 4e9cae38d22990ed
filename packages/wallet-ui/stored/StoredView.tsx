/*
 * Lays out the confirmation for a stored document: the padded card, the check mark, the caller's
 * texts and, after the page body, an optional footer. StoredView takes footer and children out of
 * its props and hands the rest to the card component. The animation hook supplies two styles, one
 * for the whole view and one for the check mark.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icons } from '../assets/Assets';
import { CredentialCard, useCardSize } from '../cards/CredentialCard';
import type { CredentialDisplay } from '../cards/credentialDisplay';
import { PageBody } from '../components/WalletPage';
import { useTheme } from '../theme/theme';
import { useStoreTravelDocumentsAnimations } from './useStoreTravelDocumentsAnimations';

interface CardProps {
  displayData: CredentialDisplay;
  extraTopPadding: number;
}

function StoreTravelDocumentsCredentialCard({ displayData, extraTopPadding }: CardProps) {
  return (
    <View style={{ paddingTop: extraTopPadding }}>
      <CredentialCard displayData={displayData} {...useCardSize()} />
    </View>
  );
}

/** The stored document's card and a check mark, above the caller's texts. */
export function StoredView({
  footer,
  children,
  ...card
}: PropsWithChildren<CardProps & { footer?: ReactNode }>) {
  const { colors } = useTheme().theme;
  const { animatedCheckStyle, animatedContainerStyle } = useStoreTravelDocumentsAnimations();

  // The outer style fades the card, texts and footer as one. The check mark sits inside it, so its
  // scaling and turning run on top of that fade.
  return (
    <Animated.View style={[styles.view, animatedContainerStyle]}>
      <PageBody>
        <StoreTravelDocumentsCredentialCard {...card} />
        <Animated.View style={[styles.check, animatedCheckStyle]}>
          <Icons.Regular.CheckCircle width={64} height={64} color={colors.iconPositiveDefault} />
        </Animated.View>
        {children}
      </PageBody>
      {footer}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 }, check: { alignSelf: 'center', marginTop: 12 } });
