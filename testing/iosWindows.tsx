import { simulatedValue } from '@tarvo/platform/simulator/simulatedValue';
import { createContext, use, useEffect, useEffectEvent, useState } from 'react';
import { type ModalProps, requireNativeComponent } from 'react-native';

interface WindowProps extends Omit<ModalProps, 'onShow'> {
  onShow?(): void;
}

const MOVING_MS = 400;

const NativeWindow = requireNativeComponent<ModalProps>('Modal');

/** What went wrong in a way that leaves an empty window over the app until it is killed. */
export const lostWindows: string[] = [];

/** What windows open over: the app, or another window. */
interface Ground {
  hasCome: boolean;
  /** The window that lies over it. */
  front: { get(): string; set(window: string): void };
}

function createFront() {
  let window = '';
  return {
    get: () => window,
    set(name: string) {
      window = name;
    },
  };
}

/** What lies over the app itself. */
export const frontWindow = simulatedValue('');
const GroundContext = createContext<Ground>({ hasCome: true, front: frontWindow });

/**
 * React Native's window as iOS has it: each controller presents one other, and one that is told to go while another
 * lies over it sends away that one in its own place. What it is told while one still comes, it ignores.
 */
export default function Modal({ visible = true, onShow, onDismiss, children, ...props }: WindowProps) {
  const { hasCome: isGroundThere, front } = use(GroundContext);
  const [inner] = useState(createFront);
  const [hasCome, setHasCome] = useState(false);
  const name = props['aria-label'] ?? 'window';

  const open = useEffectEvent(() => {
    if (!isGroundThere) lostWindows.push(`"${name}" opened before the window beneath it had come`);
    if (front.get()) lostWindows.push(`"${name}" opened before "${front.get()}" had gone`);
    front.set(name);
  });
  const reportShown = useEffectEvent(() => onShow?.());
  const reportGone = useEffectEvent(() => onDismiss?.());

  useEffect(() => {
    if (!visible) return;
    open();
    let isComing = true;
    const arrival = setTimeout(() => {
      isComing = false;
      setHasCome(true);
      reportShown();
    }, MOVING_MS);
    return () => {
      clearTimeout(arrival);
      if (isComing) lostWindows.push(`"${front.get()}" was told to go while it still came`);
      if (inner.get()) lostWindows.push(`"${front.get()}" closed under "${inner.get()}"`);
      setHasCome(false);
      setTimeout(() => {
        front.set('');
        reportGone();
      }, MOVING_MS);
    };
  }, [visible, front, inner]);

  if (!visible) return null;
  return (
    <GroundContext value={{ hasCome, front: inner }}>
      <NativeWindow {...props}>{children}</NativeWindow>
    </GroundContext>
  );
}
