/*
 * Lays out a whole page: a header with the exit button, the title and an optional action, then the
 * content in the remaining height, then an optional footer. SettlingView is the root, so a newly
 * mounted page swallows touches for its first 300 ms. The safe area is handled here: the top inset
 * is padding inside the header, whose colour therefore reaches the screen's edge, and the bottom
 * inset is padding of the page. Scrolling is left to the content, for which PageBody is at hand.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '../assets/Assets';
import type { Drawing } from '../assets/icons/iconStyles';
import { useBackKey } from '../hooks/useBackKey';
import { useT } from '../texts/translate';
import { useTheme } from '../theme/theme';
import { DimmingButton } from './DimmingButton';
import { SettlingView } from './SettlingView';
import { WalletText } from './WalletText';

export const PAGE_MARGIN = 20;

interface HeaderButtonProps {
  icon: Drawing;
  label: string;
  onPress(): void;
}

/**
 * The handler is wrapped so that it gets no press event as an argument.
 */
function HeaderButton({ icon: Icon, label, onPress }: HeaderButtonProps) {
  const { colors } = useTheme().theme;
  return (
    <DimmingButton aria-label={label} style={styles.slot} onPress={() => onPress()}>
      <Icon width={24} height={24} color={colors.textInverse} />
    </DimmingButton>
  );
}

/** `onBack` leads to an earlier page of the same flow, and takes the back key too. `onClose` leaves the flow. */
export type PageExit = { onBack(): void; onClose?: never } | { onClose(): void; onBack?: never };

interface WalletPageProps {
  title: string;
  /**
   * The type demands exactly one of the two handlers, so `exit.onBack ?? exit.onClose` always
   * yields a function.
   */
  exit: PageExit;
  /**
   * When absent, an empty slot of the same width takes its place and keeps the title in the
   * middle.
   */
  action?: HeaderButtonProps;
  footer?: ReactNode;
}

export function WalletPage({ title, exit, action, footer, children }: PropsWithChildren<WalletPageProps>) {
  const t = useT();
  const { colors } = useTheme().theme;
  const insets = useSafeAreaInsets();
  // Called with undefined on a page that closes, since a hook must run on every render.
  useBackKey(exit.onBack);

  return (
    <SettlingView
      style={[
        styles.fill,
        { backgroundColor: colors.backgroundNeutralPrimary, paddingBottom: insets.bottom },
      ]}
    >
      <View
        style={[styles.header, { paddingTop: insets.top, backgroundColor: colors.backgroundBrandStrong }]}
      >
        <HeaderButton
          icon={exit.onBack ? Icons.Bold.CaretLeft : Icons.Bold.X}
          label={t(exit.onBack ? 'back' : 'close')}
          onPress={exit.onBack ?? exit.onClose}
        />
        <WalletText
          role="heading"
          variant="heading"
          color="textInverse"
          isCentred
          numberOfLines={2}
          style={styles.fill}
        >
          {title}
        </WalletText>
        {action ? <HeaderButton {...action} /> : <View style={styles.slot} />}
      </View>
      <View style={styles.fill}>{children}</View>
      {footer && <PageFooter>{footer}</PageFooter>}
    </SettlingView>
  );
}

export const PageFooter = ({ children }: PropsWithChildren) => <View style={styles.footer}>{children}</View>;

/**
 * `flexGrow` stretches short content to the height of the view, which gives `isCentred` room to
 * centre it; longer content scrolls.
 */
export function PageBody({ isCentred, children }: PropsWithChildren<{ isCentred?: boolean }>) {
  return (
    <ScrollView tabIndex={0} contentContainerStyle={[styles.body, isCentred && styles.centred]}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center' },
  slot: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  body: { flexGrow: 1, gap: 16, padding: PAGE_MARGIN },
  centred: { justifyContent: 'center' },
  footer: { gap: 10, paddingHorizontal: PAGE_MARGIN, paddingVertical: 12 },
});
