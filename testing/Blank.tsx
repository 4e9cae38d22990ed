/** The screen of a route that a test only needs to arrive at. */
export const Blank = () => null;
