/*
 * Draws pictures in the browser with an `img` laid over the whole of a clipping frame, and turns
 * children grey with a CSS filter. Tint and blur are joined into one filter on the `img`; the tint
 * part refers by id to an SVG filter rendered beside the picture.
 */
import { type CSSProperties, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { reachableAddress } from './reachableAddress';
import type { GrayscaleComponent, ImageComponent, ImageSource } from './types';

const OBJECT_FITS = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const;
/**
 * Presses pass through the picture and the `svg` to whatever surrounds them.
 */
const FILL: CSSProperties = { position: 'absolute', width: '100%', height: '100%', pointerEvents: 'none' };

function addressOf(source: ImageSource) {
  if (!('asset' in source)) return source.uri ? reachableAddress(source.uri) : undefined;
  // An asset that is not an object is taken as the address itself.
  return typeof source.asset === 'object' ? source.asset.uri : String(source.asset);
}

/**
 * Floods the area with the tint, then keeps it only where the picture is opaque. The picture's own
 * colours are lost and its shape stays.
 */
function TintFilter({ id, tint }: { id: string; tint: string }) {
  return (
    <svg aria-hidden="true" style={FILL}>
      <filter id={id} colorInterpolationFilters="sRGB">
        <feFlood floodColor={tint} />
        <feComposite in2="SourceAlpha" operator="in" />
      </filter>
    </svg>
  );
}

export const Image: ImageComponent = (props) => {
  const {
    source,
    style,
    resizeMode = 'cover',
    tint,
    blurRadius,
    label = '',
    testID,
    onLoad,
    onError,
  } = props;
  // Unique to each picture, or two tints on one page would share a filter.
  const filterId = useId();
  // A tint and a radius of 4 give `url(#id) blur(4px)`, so the blur softens the shape that is
  // already coloured. A radius of 0 is dropped, and with no part left the style gets no filter.
  const filter = [tint && `url(#${filterId})`, blurRadius && `blur(${blurRadius}px)`]
    .filter(Boolean)
    .join(' ');
  return (
    <View style={[styles.frame, style]} testID={testID}>
      {tint ? <TintFilter id={filterId} tint={tint} /> : null}
      {'asset' in source || source.uri ? (
        <img
          src={addressOf(source)}
          alt={label}
          draggable={false}
          style={{ ...FILL, objectFit: OBJECT_FITS[resizeMode], filter: filter || undefined }}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
            onLoad?.(width && height ? { width, height } : undefined)
          }
          onError={() => onError?.()}
        />
      ) : null}
    </View>
  );
};

export const Grayscale: GrayscaleComponent = ({ style, children }) => (
  <View style={[styles.filtered, style]}>{children}</View>
);

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, filtered: { filter: 'grayscale(1)' } });
