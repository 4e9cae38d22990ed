/** The `fontFamily` that draws a face, or the system's font where that face is not installed. */
export type FaceOrSystemFont = (face: string) => string;
