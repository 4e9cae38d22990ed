/*
 * Holds what the user enters for an enquiry about one booking, and sends it. The stay starts as
 * the shortest one from the earliest allowed date. After a successful send the navigation stack is
 * rebuilt with the result screen, but not before this screen has focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { rebuildGeneralStack } from '@tarvo/core/domains/booking/roadNavigation';
import { type EnquiryType, enquiryBodyOf } from '@tarvo/core/domains/valet/enquiry';
import {
  getChangeBounds,
  shortestStayFrom,
  withDropOff,
  withPickUp,
} from '@tarvo/core/domains/valet/stayWindow';
import { useParkingValetParkingLeaveMessageMutation } from '@tarvo/core/domains/valet/valetQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { useEffect, useState } from 'react';

export function useEnquiry(bookRefNo: string) {
  const { t } = useSprintfTranslation();
  const isFocused = useIsFocused();
  const [showFailure] = useGenericErrorAlert({ message: t('generic_error_occurred_try_again') });
  const [, sending] = useParkingValetParkingLeaveMessageMutation();
  const [type, setType] = useState<EnquiryType>();
  const [text, setText] = useState('');
  // React calls the function once, on mount, so the bounds stay fixed while the form is open. The
  // first stay and later drop-off changes are thus measured against the same minDate.
  const [bounds] = useState(getChangeBounds);
  const [stay, setStay] = useState(() => shortestStayFrom(bounds.minDate));

  const isDue = sending.isSuccess && isFocused;
  useEffect(() => {
    // In place of this screen and the one that opened it. Who looks at the map meanwhile sees it on the way back.
    if (isDue) rebuildGeneralStack(2, { name: 'ValetParkingEnquiryResultScreen' });
  }, [isDue]);

  // Sends nothing until a type is chosen. After a failure type, text and stay are kept, so the
  // user can send again.
  function handleSendEnquiry() {
    if (type) sending.mutate({ bookRefNo, ...enquiryBodyOf(type, text, stay) }, { onError: showFailure });
  }

  // isLoading stays true after a success as well, which covers the time until the stack is
  // rebuilt.
  return {
    type,
    setType,
    text,
    setText,
    times: {
      stay,
      dropOffBounds: bounds,
      onDropOffChange: (date: Date) => setStay((current) => withDropOff(current, date, bounds.minDate)),
      onPickUpChange: (date: Date) => setStay((current) => withPickUp(current, date)),
    },
    handleSendEnquiry,
    isLoading: sending.isPending || sending.isSuccess,
  };
}
