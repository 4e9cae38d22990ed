/*
 * Splits each report in two. The whole form goes into a ref, while its validity and first error
 * text go into state, so a keystroke that changes neither of these causes no redraw here.
 */
import { errorFieldOf } from '@tarvo/core/analytics/labels/parking';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { firstErrorOf, type ParkingDetailsFormState } from '@tarvo/core/domains/parking/detailsForm';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useRef, useState } from 'react';

/** Keeps the form's latest report without a redraw, and tells analytics of each new error in it. */
export function useFormReports() {
  const { t } = useSprintfTranslation();
  const latest = useRef<ParkingDetailsFormState>(undefined);
  const [isValid, setIsValid] = useState(false);
  const [label, setLabel] = useState('');

  // An empty label gives no page name. While the same error stands, the label stays equal from
  // report to report.
  useLogPageEvent({
    pageName: label ? 'carParkBookingContactFieldScreen' : undefined,
    firebase: { eventType: 'error', eventParams: { type: 'error', field: errorFieldOf(label), label } },
  });

  return {
    isValid,
    // Reads the ref when called, and gives undefined before the first report.
    latestReport: () => latest.current,
    onChange(form: ParkingDetailsFormState, isFormValid: boolean) {
      const error = firstErrorOf(form.formValues);
      latest.current = form;
      setIsValid(isFormValid);
      setLabel(error ? t(error) : '');
    },
  };
}
