import { simulatedValue } from '@tarvo/platform/simulator/simulatedValue';
import { createContext, use, useEffect, useEffectEvent, useState } from 'react';
import { type ModalProps, requireNativeComponent } from 'react-native';

const MOVING_MS = 400;

const NativeWindow = requireNativeComponent<ModalProps>('Modal');

/** What went wrong in a way that leaves an empty window over the app until it is killed. */
export const lostWindows: string[] = [];

/** What lies over the app, or over a window. */
interface Ground {
  get(): string;
  set(window: string): void;
}

function createGround(): Ground {
  let window = '';
  return {
    get: () => window,
    set(name) {
      window = name;
    },
  };
}

/** What lies over the app itself. */
export const frontWindow = simulatedValue('');
const GroundContext = createContext<Ground>(frontWindow);

/**
 * React Native's window as iOS has it: each controller presents one other, and one that is told to go while another
 * lies over it sends away that one in its own place.
 */
export default function Modal({ visible = true, onDismiss, children, ...props }: ModalProps) {
  const ground = use(GroundContext);
  const [inner] = useState(createGround);
  const name = props['aria-label'] ?? 'window';
  const reportGone = useEffectEvent(() => onDismiss?.());

  useEffect(() => {
    if (!visible) return;
    if (ground.get()) lostWindows.push(`"${name}" opened before "${ground.get()}" had gone`);
    ground.set(name);
    return () => {
      if (inner.get()) lostWindows.push(`"${name}" closed under "${inner.get()}"`);
      setTimeout(() => {
        ground.set('');
        reportGone();
      }, MOVING_MS);
    };
  }, [visible, ground, inner, name]);

  if (!visible) return null;
  return (
    <GroundContext value={inner}>
      <NativeWindow {...props}>{children}</NativeWindow>
    </GroundContext>
  );
}
