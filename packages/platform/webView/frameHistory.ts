import type { PageState } from './types';

/** A frame shares the browser's history with the app, so the stand-in keeps one of its own. */
export function createFrameHistory(firstUrl: string) {
  let urls = [firstUrl];
  let index = 0;
  let isReplacing = true;

  return {
    page: (): PageState => ({
      url: urls[index] ?? firstUrl,
      canGoBack: index > 0,
      canGoForward: index < urls.length - 1,
    }),
    /** The address to load for a step back or forward, if there is one. */
    step(offset: number) {
      const url = urls[index + offset];
      if (url !== undefined) {
        index += offset;
        isReplacing = true;
      }
      return url;
    },
    arrive(url: string) {
      if (isReplacing) urls[index] = url;
      else if (url !== urls[index]) urls = [...urls.slice(0, ++index), url];
      isReplacing = false;
    },
  };
}
