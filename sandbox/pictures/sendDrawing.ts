/**
 * Answers with the drawing as SVG, cacheable for an hour, or with 404 for `false` or an empty
 * string.
 */
const HEADERS = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' };

export const sendDrawing = (drawing: string | false) =>
  drawing ? new Response(drawing, { headers: HEADERS }) : new Response('No such picture', { status: 404 });
