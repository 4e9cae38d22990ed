/**
 * The app's state, to be read at once or followed until the returned function is called.
 */
export type AppActivity = 'active' | 'inactive' | 'background';

export interface AppStatePort {
  current(): AppActivity;
  subscribe(listener: (state: AppActivity) => void): () => void;
}
