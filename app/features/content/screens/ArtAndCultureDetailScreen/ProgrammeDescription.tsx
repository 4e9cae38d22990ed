import { createHTMLSpanTag } from '@tarvo/core/text/htmlText';
import {
  HTML_DESCRIPTION_VIEW_PADDING_HORIZONTAL,
  HtmlDescriptionView,
} from '@tarvo/ui/organisms/Html/HtmlDescriptionView';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useWindowDimensions } from 'react-native';

/** Editors lay artists out in tables, with a portrait beside the text. */
export function ProgrammeDescription({ html }: { html: string }) {
  const { width } = useWindowDimensions();
  return (
    <HtmlDescriptionView
      content={createHTMLSpanTag(html)}
      tagsStyles={{
        // No frame, since these tables are only a layout.
        table: {},
        tr: { alignItems: 'center' },
        td: { marginLeft: SPACINGS.c30, fontSize: 14 },
        img: { maxWidth: (width - HTML_DESCRIPTION_VIEW_PADDING_HORIZONTAL) / 2, marginLeft: -SPACINGS.c10 },
      }}
    />
  );
}
