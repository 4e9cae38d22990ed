/*
 * Puts a content page together: header pictures at the top, then the sections, then the caller's
 * children. The pictures come from the gallery or the single header image, and whether there are
 * any also affects the space above the sections. `title` and `shareEnabled` are taken out of the
 * props so that they do not reach the View.
 */
import type { ContentfulPage } from '@tarvo/api/records';
import { modifyContentfulImageURL, normalizeImageURL } from '@tarvo/core/text/urls';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { SPACINGS } from '../../tokens/spacings';
import { HeaderImage } from './HeaderImage';
import { PageSectionList } from './PageSectionList';

/**
 * Asks for a little more than the 150 points that HeaderImage draws at most.
 */
const normalizeHeaderImageURL = (url?: string) =>
  modifyContentfulImageURL(normalizeImageURL(url), { height: 170 });

/** The first section's own margins differ by its kind. */
function roomAboveSections(firstKind: string | undefined, hasHeader: boolean) {
  // A text section without a header is pulled upwards by a negative margin.
  if (firstKind === 'card-section') return hasHeader ? SPACINGS.c20 + SPACINGS.c15 : SPACINGS.c10;
  return firstKind === 'text-section' && !hasHeader ? -SPACINGS.c10 : SPACINGS.c15;
}

/** One content page, for a container with 20-point side margins. Children follow the sections. */
export function ContentfulPageView({
  id,
  title: _title,
  shareEnabled: _shareEnabled,
  headerImage,
  headerImageGallery,
  sections,
  children,
  ...viewProps
}: ContentfulPage & Omit<ViewProps, 'id'>) {
  const { width } = useWindowDimensions();
  // Only a missing gallery falls back to the single image; an empty one means no header.
  const images = headerImageGallery ?? (headerImage ? [headerImage] : []);
  const [first] = images;

  // The first image's ratio serves for the whole header. It is null when a dimension is missing or
  // zero, which also avoids dividing by zero.
  return (
    <View {...viewProps}>
      <HeaderImage
        headerImageURLs={images.map(({ url }) => normalizeHeaderImageURL(url))}
        headerImageAspectRatio={first?.width && first.height ? first.width / first.height : null}
        width={width}
        style={styles.header}
      />
      {sections && (
        <PageSectionList
          sections={sections}
          pageId={id}
          style={[
            styles.sections,
            { marginTop: roomAboveSections(sections[0]?.contentType, images.length > 0) },
          ]}
        />
      )}
      {children}
    </View>
  );
}

/**
 * The negative margin undoes the container's side margins, so the header spans the window's width.
 */
const styles = StyleSheet.create({
  header: { marginHorizontal: -SPACINGS.c20, zIndex: 1 },
  sections: { marginBottom: SPACINGS.c15 },
});
