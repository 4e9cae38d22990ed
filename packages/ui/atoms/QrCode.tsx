import { View } from 'react-native';
import { lazyComponent } from './lazyComponent';

const Drawing = lazyComponent(async () => (await import('react-native-qrcode-svg')).default);

/** Keeps its place while the drawing library loads, and for an empty text, on which the library throws. */
export function QrCode({ value, size }: { value?: string | null; size: number }) {
  return (
    <View style={{ width: size, height: size }}>{!!value && <Drawing value={value} size={size} />}</View>
  );
}
