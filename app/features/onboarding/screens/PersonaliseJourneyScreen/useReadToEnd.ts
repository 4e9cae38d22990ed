import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useState } from 'react';
import type { ScrollViewProps } from 'react-native';

const debug = debugLogger('tarvo:app:screens:PersonaliseJourneyScreen');

const END_MARGIN = 30;

/** Whether the end of a scroll view's content has been seen, and the properties that find it out. */
export function useReadToEnd() {
  const [viewHeight, setViewHeight] = useState(0);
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

  return [content.isEndSeen || content.height <= viewHeight, scrollProps] as const;
}
