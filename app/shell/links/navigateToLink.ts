import { getActionFromState, getStateFromPath } from '@react-navigation/native';
import { isOwnLink } from '@tarvo/core/links/openLinks';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { extractPathFromURL } from './appPath';
import { PATH_TABLE } from './pathTable';
import { rewritePath } from './rewritePath';

const debug = debugLogger('tarvo:app:constants:navigation');

/** Nothing for a link that is not the app's, or that names no screen. */
export function getStateFromLink(url: string) {
  if (!isOwnLink(url)) return undefined;
  const path = extractPathFromURL(url);
  debug('getStateFromPath normalizedPath: "%s"', path);
  return getStateFromPath(rewritePath(path), PATH_TABLE);
}

/** Done here, since the container's own `linking` would write every route into the browser's address. */
export function navigateToLink(url: string) {
  const state = getStateFromLink(url);
  const action = state && getActionFromState(state);
  if (action && navigationRef.isReady()) navigationRef.dispatch(action);
}
