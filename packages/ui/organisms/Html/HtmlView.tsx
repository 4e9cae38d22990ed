import {
  type CustomBlockRenderer,
  RenderHTML,
  type RenderHTMLProps,
  useIMGElementProps,
} from '@native-html/render';
import { openContentLink } from '@tarvo/core/links/openContentLink';
import { settings } from '@tarvo/settings';
import { useWindowDimensions } from 'react-native';
import { FittedImage } from '../../atoms/FittedImage';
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

const CellRenderer: CustomBlockRenderer = ({ TDefaultRenderer, style, ...props }) => (
  <TDefaultRenderer {...props} style={[style, { flex: Number(props.tnode.attributes.colspan) || 1 }]} />
);

const RENDERERS = { img: ImageRenderer, td: CellRenderer, th: CellRenderer };

/** The renderer cannot draw a frame, and warns of each one that it meets. */
const IGNORED_TAGS = ['iframe'];

const RENDERERS_PROPS: RenderHTMLProps['renderersProps'] = {
  a: { onPress: (_event, href) => openContentLink(href) },
};

/** Draws HTML as the app's own texts and views, so no script in it ever runs. */
export function HtmlView({ html, tagsStyles, ...rendererProps }: HtmlViewProps) {
  const { width } = useWindowDimensions();
  return (
    <RenderHTML
      source={{ html, baseUrl: settings.content.airportUrl }}
      contentWidth={width}
      tagsStyles={{ ...TABLE_STYLES, ...tagsStyles }}
      ignoredDomTags={IGNORED_TAGS}
      renderers={RENDERERS}
      renderersProps={RENDERERS_PROPS}
      {...rendererProps}
    />
  );
}
