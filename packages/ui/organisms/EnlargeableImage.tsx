/*
 * Shows a picture that opens a larger view of itself in a modal when pressed. One state,
 * `isEnlarged`, links the two: the press sets it, and both the modal's close request and the
 * viewer's `onClose` clear it.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { FittedImage, type FittedImageProps } from '../atoms/FittedImage';
import { OverlayModal } from '../atoms/OverlayModal';
import { LazyImageViewer } from './LazyImageViewer';

interface EnlargeableImageProps extends FittedImageProps {
  disabled?: boolean;
}

export function EnlargeableImage({
  uri,
  disabled = false,
  isShowFallback,
  style,
  alt,
}: EnlargeableImageProps) {
  const { t } = useSprintfTranslation();
  const [isEnlarged, setIsEnlarged] = useState(false);
  const close = () => setIsEnlarged(false);
  const picture = <FittedImage uri={uri} alt={alt} isShowFallback={isShowFallback} style={style} />;
  // This return has to stay below the hooks, so that their order is the same when `disabled`
  // changes between renders.
  if (disabled) return picture;

  return (
    <>
      <Pressable
        role="button"
        aria-label={t('widget_enlarge_picture_label', alt ?? '').trim()}
        onPress={() => setIsEnlarged(true)}
      >
        {picture}
      </Pressable>
      <OverlayModal aria-label={t('control_enlarged_picture')} visible={isEnlarged} onRequestClose={close}>
        <LazyImageViewer urls={[uri]} onClose={close} />
      </OverlayModal>
    </>
  );
}
