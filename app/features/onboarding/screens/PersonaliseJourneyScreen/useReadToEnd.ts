import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useState } from 'react';
import type { LayoutChangeEvent, ScrollViewProps } from 'react-native';

const debug = debugLogger('tarvo:app:screens:PersonaliseJourneyScreen');

const END_MARGIN = 30;

/** Whether the end of a text has been seen, and what its scroll view and its own box need to find that out. */
export function useReadToEnd() {
  const [viewHeight, setViewHeight] = useState(0);
  const [textHeight, setTextHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(Number.POSITIVE_INFINITY);
  /** How far down it was read. The text has to lie above, but not the room for the button, which comes later. */
  const [readTo, setReadTo] = useState(0);

  const scrollProps: ScrollViewProps = {
    scrollEventThrottle: 16,
    onLayout: ({ nativeEvent }) => setViewHeight(nativeEvent.layout.height),
    onContentSizeChange(_, height) {
      debug('handleContentSizeChange', height, viewHeight);
      setContentHeight(height);
    },
    onScroll({ nativeEvent: { layoutMeasurement, contentOffset, contentSize } }) {
      const visibleEnd = layoutMeasurement.height + contentOffset.y;
      if (visibleEnd >= contentSize.height - END_MARGIN) setReadTo(contentSize.height);
    },
  };

  const onTextLayout = ({ nativeEvent }: LayoutChangeEvent) => setTextHeight(nativeEvent.layout.height);

  // The text's renderer loads on first use, and until then the blank page would pass for a short text.
  const isTextShown = textHeight > 0 && contentHeight >= textHeight;
  const isRead = isTextShown && (readTo >= textHeight || contentHeight <= viewHeight);
  return [isRead, scrollProps, onTextLayout] as const;
}
