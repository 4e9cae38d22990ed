/*
 * Renders the bottom sheets of the flight screen from one table. Each describing function turns
 * the flight detail into modal props, and the shared overlays state decides whether its sheet is
 * visible. Button presses and dismissals are wrapped here so that they update that state before
 * the sheet's own handler runs.
 */
import { type Translate, useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import {
  CustomBottomSheetModal,
  type CustomBottomSheetModalProps,
} from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { pushPermissionSheet } from '../../../components/pushPermissionSheet';
import type { FlightDetail } from '../hooks/useFlightDetail';
import type { SheetName } from '../hooks/useOverlays';
import { bagTrackedSheet, linkNotSupportedSheet, linkPopupSheet, unlinkSheet } from './baggageSheets';
import { optionsSheet, untrackSheet } from './trackingSheets';

/**
 * The name serves as React key and as overlay name, so it must be unique in this table.
 */
const SHEETS: [SheetName, (t: Translate, detail: FlightDetail) => CustomBottomSheetModalProps][] = [
  ['untrack', untrackSheet],
  ['options', optionsSheet],
  ['linkPopup', linkPopupSheet],
  ['pushPermission', pushPermissionSheet],
  ['bagTracked', bagTrackedSheet],
  ['unlink', unlinkSheet],
  ['linkNotSupported', linkNotSupportedSheet],
];

/** Every button of these sheets also closes its sheet. */
export function FlightSheets({ detail }: { detail: FlightDetail }) {
  const { t } = useSprintfTranslation();
  const { overlays } = detail;

  return SHEETS.map(([name, describe]) => {
    const { buttons, onDismiss, ...sheet } = describe(t, detail);
    return (
      <CustomBottomSheetModal
        key={name}
        {...sheet}
        visible={overlays.isShown(name)}
        buttons={buttons?.map((button) => ({
          ...button,
          // A button without its own handler, such as a plain cancel, just closes the sheet.
          onPress(event) {
            overlays.close(name);
            button.onPress?.(event);
          },
        }))}
        onDismiss={() => {
          // A waiting sheet is left alone: its dismissal neither closes the overlay nor runs the
          // sheet's own onDismiss.
          if (overlays.isWaiting(name)) return;
          overlays.close(name);
          onDismiss?.();
        }}
      />
    );
  });
}
