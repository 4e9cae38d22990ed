/*
 * Chooses how a tag is pictured: inside a battery ring, as a plain picture, or as a picture with a
 * gauge below. The model and two flags decide, and the drawing itself is left to the parts.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { BatteryGauge } from './BatteryGauge';
import { BatteryRing } from './BatteryRing';
import { TagPicture } from './TagPicture';

interface LuggoItemImageProps extends ViewProps {
  luggo: LuggoTag;
  hasCircleBatteryStatus?: boolean;
  hasBottomBatteryStatus?: boolean;
  luggoProBatteryCircleSize?: number;
  /** 0 leaves a side to the picture. */
  height?: number;
  width?: number;
}

/** A tag in its colour. Only a Pro tag has a battery to show. */
export function LuggoItemImage({
  luggo,
  hasCircleBatteryStatus = true,
  hasBottomBatteryStatus = false,
  luggoProBatteryCircleSize = 55,
  height = 60,
  width = 40,
  style,
  ...props
}: LuggoItemImageProps) {
  // With the defaults a Pro tag gets the ring and other tags the plain picture. If both flags are
  // set, a Pro tag shows the ring and then a second picture with the gauge.
  const hasRing = isLuggoPro(luggo) && hasCircleBatteryStatus;
  const hasGauge = isLuggoPro(luggo) && hasBottomBatteryStatus;

  // The sizes use || and not ??, because 0 has to become undefined as well.
  return (
    <View style={[styles.column, style]} {...props}>
      {hasRing && <BatteryRing luggo={luggo} size={luggoProBatteryCircleSize} />}
      {(hasGauge || !hasRing) && (
        <TagPicture luggo={luggo} height={height || undefined} width={width || undefined} />
      )}
      {hasGauge && luggo.battery && <BatteryGauge level={luggo.battery.level} />}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: SPACINGS.c04 } });
