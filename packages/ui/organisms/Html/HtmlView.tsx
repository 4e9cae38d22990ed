import {
  type CustomBlockRenderer,
  type Element,
  HTMLContentModel,
  HTMLElementModel,
  type NodeWithChildren,
  RenderHTML,
  type RenderHTMLProps,
  useIMGElementProps,
} from '@native-html/render';
import { openContentLink } from '@tarvo/core/links/openContentLink';
import { settings } from '@tarvo/settings';
import { useWindowDimensions } from 'react-native';
import { FittedImage } from '../../atoms/FittedImage';
import { ContentGuard } from '../../molecules/ContentGuard';
import { alignColumns } from './alignColumns';
import { TABLE_STYLES } from './htmlStyles';

export interface HtmlViewProps extends Omit<RenderHTMLProps, 'source'> {
  html: string;
}

/** Goes through the app's image cache, and never grows wider than its container. */
const ImageRenderer: CustomBlockRenderer = (props) => {
  const { source, alt, style, width } = useIMGElementProps(props);
  const ownWidth = Number(width) > 0 ? { width: Number(width) } : undefined;
  return source.uri ? <FittedImage uri={source.uri} alt={alt} style={[ownWidth, style]} /> : null;
};

const CellRenderer: CustomBlockRenderer = ({ TDefaultRenderer, style, ...props }) => {
  const { width, rowspan } = props.tnode.attributes;
  // A cell outside any row has no share.
  const share = Number(width) > 0 && ({ flexBasis: `${Number(width)}%`, flexShrink: 1 } as const);
  const isOpenBelow = Number(rowspan) > 1;
  return <TDefaultRenderer {...props} style={[style, share, isOpenBelow && { borderBottomWidth: 0 }]} />;
};

const RENDERERS = { img: ImageRenderer, td: CellRenderer, th: CellRenderer };

/** The renderer cannot draw a frame, and warns of each one that it meets. */
const IGNORED_TAGS = ['iframe'];

const ELEMENT_MODELS = {
  caption: HTMLElementModel.fromCustomModel({ tagName: 'caption', contentModel: HTMLContentModel.block }),
};

const DOM_VISITORS = {
  onElement(element: Element) {
    if (element.name === 'table') alignColumns(element);
  },
};

/** Views nested deeper than any real text would overflow a phone's native stack, where nothing can catch it. */
const MAX_DEPTH = 100;

function refuseDeepNesting(_node: unknown, parent: NodeWithChildren) {
  let depth = 0;
  for (let node: NodeWithChildren | null = parent; node; node = node.parent) depth++;
  if (depth > MAX_DEPTH) throw new Error('The HTML is nested too deeply');
}

const RENDERERS_PROPS: RenderHTMLProps['renderersProps'] = {
  a: { onPress: (_event, href) => openContentLink(href) },
};

/** Draws HTML as the app's own texts and views, so no script in it ever runs. */
export function HtmlView({ html, tagsStyles, ...rendererProps }: HtmlViewProps) {
  const { width } = useWindowDimensions();
  return (
    <ContentGuard text={html}>
      <RenderHTML
        source={{ html, baseUrl: settings.content.airportUrl }}
        contentWidth={width}
        tagsStyles={{ ...TABLE_STYLES, ...tagsStyles }}
        ignoredDomTags={IGNORED_TAGS}
        ignoreDomNode={refuseDeepNesting}
        domVisitors={DOM_VISITORS}
        customHTMLElementModels={ELEMENT_MODELS}
        renderers={RENDERERS}
        renderersProps={RENDERERS_PROPS}
        {...rendererProps}
      />
    </ContentGuard>
  );
}
