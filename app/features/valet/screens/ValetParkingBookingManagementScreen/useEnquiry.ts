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
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { useState } from 'react';

export function useEnquiry(bookRefNo: string) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const [showFailure] = useGenericErrorAlert({ message: t('generic_error_occurred_try_again') });
  const [, sending] = useParkingValetParkingLeaveMessageMutation();
  const [type, setType] = useState<EnquiryType>();
  const [text, setText] = useState('');
  const [bounds] = useState(getChangeBounds);
  const [stay, setStay] = useState(() => shortestStayFrom(bounds.minDate));

  /** In place of this screen and the one that opened it. */
  function showResult() {
    if (navigation.isFocused()) rebuildGeneralStack(2, 'ValetParkingEnquiryResultScreen', undefined);
  }

  function handleSendEnquiry() {
    if (type)
      sending.mutate(
        { bookRefNo, ...enquiryBodyOf(type, text, stay) },
        { onSuccess: showResult, onError: showFailure },
      );
  }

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
