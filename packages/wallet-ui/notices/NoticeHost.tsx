/*
 * Shows notices over a flow one at a time and tells each caller whether its notice was confirmed.
 * `useNotice` hands out `show`, which adds a notice to a queue and returns a promise. The sheet
 * displays the front of the queue, and its answer removes that notice and resolves the promise,
 * which lets the next one come up.
 */
import { screenReader } from '@tarvo/platform/screenReader';
import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '../components/CustomButton';
import { Message, type MessageProps } from '../components/Message';
import { SettlingView } from '../components/SettlingView';
import { PageFooter } from '../components/WalletPage';
import { useBackKey } from '../hooks/useBackKey';
import { type TextKey, useT } from '../texts/translate';
import { useTheme } from '../theme/theme';

interface Notice extends MessageProps {
  confirm?: TextKey;
  /**
   * Without it the sheet has a single button, though the back key can still answer false.
   */
  dismiss?: TextKey;
}

type OpenNotice = Notice & { resolve(isConfirmed: boolean): void };

/**
 * Outside a `NoticeHost` this default applies: it shows nothing and answers false, so a question
 * counts as declined.
 */
const NoticeContext = createContext(async (_notice: Notice) => false);

/** Gives the function that shows a notice over the flow, and answers whether it was confirmed. */
export const useNotice = () => use(NoticeContext);

function Sheet({ notice, onAnswer }: { notice: Notice; onAnswer(isConfirmed: boolean): void }) {
  const t = useT();
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const { confirm = 'okay', dismiss, picture, title, message } = notice;
  useBackKey(() => onAnswer(false));
  // The sheet stays mounted when another notice follows directly, and the changed title then
  // triggers the new announcement.
  useEffect(() => screenReader.announce(title), [title]);

  return (
    <SettlingView
      style={[StyleSheet.absoluteFill, styles.scrim, { backgroundColor: colors.backgroundScrim }]}
    >
      <View
        role="dialog"
        aria-label={title}
        style={[styles.sheet, { backgroundColor: colors.backgroundNeutralPrimary, paddingBottom: bottom }]}
      >
        <View style={styles.texts}>
          <Message picture={picture} title={title} message={message} />
        </View>
        <PageFooter>
          <CustomButton onPressed={() => onAnswer(true)}>{t(confirm)}</CustomButton>
          {dismiss && (
            <CustomButton variant="secondary" onPressed={() => onAnswer(false)}>
              {t(dismiss)}
            </CustomButton>
          )}
        </PageFooter>
      </View>
    </SettlingView>
  );
}

/** Not a modal window: on iOS the reader's and the system's screens cannot open while one is closing. */
export function NoticeHost({ children }: PropsWithChildren) {
  // Only the first entry is displayed. With an empty queue `front` is undefined and there is no
  // sheet.
  const [[front], setQueue] = useState<OpenNotice[]>([]);

  // The notice is added to the queue's latest state, so two that are shown before the next render
  // are both kept.
  const show = (notice: Notice) =>
    new Promise<boolean>((resolve) => setQueue((queue) => [...queue, { ...notice, resolve }]));

  function answer(isConfirmed: boolean) {
    // Compared by identity: `show` makes a new object for each call, so a second notice with the
    // same texts stays in the queue.
    setQueue((queue) => queue.filter((notice) => notice !== front));
    // Resolving a settled promise has no effect, so a second answer to the same notice changes
    // nothing.
    front?.resolve(isConfirmed);
  }

  // The page stays mounted beneath the sheet and keeps its state, while `aria-hidden` takes it out
  // of the screen reader's reach.
  return (
    <NoticeContext value={show}>
      <View aria-hidden={front !== undefined} collapsable={false} style={styles.page}>
        {children}
      </View>
      {front && <Sheet notice={front} onAnswer={answer} />}
    </NoticeContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  scrim: { justifyContent: 'flex-end' },
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  texts: { padding: 24, paddingBottom: 12 },
});
