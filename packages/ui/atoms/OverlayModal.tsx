import { useStaysWithScreen } from '@tarvo/core/navigation/useStaysWithScreen';
import type { ModalProps } from 'react-native';
import { SystemWindow } from './SystemWindow';

export interface OverlayModalProps extends Omit<ModalProps, 'onRequestClose'> {
  onRequestClose?: () => void;
}

/** A screen's own window: it goes when another screen comes in front. */
export function OverlayModal({ visible = true, onRequestClose, ...props }: OverlayModalProps) {
  return (
    <SystemWindow
      visible={useStaysWithScreen(visible, onRequestClose)}
      onRequestClose={onRequestClose}
      {...props}
    />
  );
}
