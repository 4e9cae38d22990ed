import { Modal, type ModalProps } from 'react-native';

/** Fades in over the whole window, system bars included. The backdrop is the caller's to draw. */
export function OverlayModal(props: ModalProps) {
  return <Modal transparent animationType="fade" statusBarTranslucent navigationBarTranslucent {...props} />;
}
