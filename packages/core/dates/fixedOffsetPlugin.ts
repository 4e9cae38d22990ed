import type { Dayjs, PluginFunc } from 'dayjs';
import { MINUTE_MS } from './units';

declare module 'dayjs' {
  interface Dayjs {
    /** The library's own: the date that holds the fields, and plug-in state that every copy inherits. */
    $d: Date;
    $x: { fixedOffset?: number };
    /** Reads the fields of this UTC value as the clock of a zone that is so many minutes ahead. */
    withFixedOffset(minutes: number): Dayjs;
  }
}

/**
 * The library's own zones keep their fields in a date of the phone's zone, so they are an hour off
 * around the phone's clock changes. These keep them in a UTC date, which has none.
 */
export const fixedOffsetPlugin: PluginFunc = (_options, { prototype }) => {
  const { valueOf: plainValueOf, utcOffset, toDate, format } = prototype;

  prototype.withFixedOffset = function (this: Dayjs, minutes: number) {
    const zoned = this.clone();
    zoned.$x = { fixedOffset: minutes };
    return zoned;
  };

  Object.assign(prototype, {
    valueOf(this: Dayjs) {
      return plainValueOf.call(this) - (this.$x.fixedOffset ?? 0) * MINUTE_MS;
    },
    utcOffset(this: Dayjs, ...change: unknown[]) {
      if (this.$x.fixedOffset === undefined) return Reflect.apply(utcOffset, this, change);
      return change.length === 0 ? this.$x.fixedOffset : Reflect.apply(utcOffset, this.utc(), change);
    },
    // By itself the library ends any text of such a value with "Z", and writes an invalid one as "Invalid Date".
    format(this: Dayjs, pattern = 'YYYY-MM-DDTHH:mm:ssZ') {
      return this.isValid() ? format.call(this, pattern) : '';
    },
    // `startOf` and `endOf` pass "s" to get at the fields.
    toDate(this: Dayjs, purpose?: 's') {
      const wantsFields = purpose === 's' && this.$x.fixedOffset !== undefined;
      return wantsFields ? new Date(this.$d) : Reflect.apply(toDate, this, [purpose]);
    },
  });
};
