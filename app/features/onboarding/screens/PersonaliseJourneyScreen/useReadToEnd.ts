import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useState } from 'react';
import type { LayoutChangeEvent, ScrollViewProps } from 'react-native';

const debug = debugLogger('tarvo:app:screens:PersonaliseJourneyScreen');

const END_MARGIN = 30;

/** Whether the end of a text has been seen, and what its scroll view and its own box need to find that out. */
export function useReadToEnd() {
  const [viewHeight, setViewHeight] = useState(0);
  const [textHeight, setTextHeight] = useState(0);
  const [content, setContent] = useState({ height: Number.POSITIVE_INFINITY, isEndSeen: false });

  const scrollProps: ScrollViewProps = {
    scrollEventThrottle: 16,
    onLayout: ({ nativeEvent }) => setViewHeight(nativeEvent.layout.height),
    onContentSizeChange(_, height) {
      debug('handleContentSizeChange', height, viewHeight);
      setContent({ height, isEndSeen: false });
    },
    onScroll({ nativeEvent: { layoutMeasurement, contentOffset, contentSize } }) {
      if (content.isEndSeen || layoutMeasurement.height + contentOffset.y < contentSize.height - END_MARGIN)
        return;
      setContent({ height: contentSize.height, isEndSeen: true });
    },
  };

  const onTextLayout = ({ nativeEvent }: LayoutChangeEvent) => setTextHeight(nativeEvent.layout.height);

  // The text's renderer loads on first use, and until then the blank page would pass for a short text.
  const isTextShown = textHeight > 0 && content.height >= textHeight;
  const isRead = isTextShown && (content.isEndSeen || content.height <= viewHeight);
  return [isRead, scrollProps, onTextLayout] as const;
}
