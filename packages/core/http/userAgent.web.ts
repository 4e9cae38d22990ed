/** A browser sends its own `User-Agent`, and reports an error when a page tries to set one. */
export const getUserAgent = async () => '';
