import { LoadingAnimation } from './LoadingAnimation';

/** The sign that a whole area is loading. */
export function LoadingIndicator() {
  return <LoadingAnimation name="loading_plane_spinner" size={64} />;
}
