export interface SharedDocument {
  credentialId: string;
  /** The names of what was shared, never the values. */
  claims: string[];
}

interface FlowCallbacks {
  /** The user pressed the close button. */
  onCancel(): void;
  onBackToAirline(): void;
  /** The flow shows the error itself. */
  onError(error: unknown): void;
}

export interface ShareCallbacks extends FlowCallbacks {
  onSuccess(sharedDocuments: SharedDocument[]): void;
}

/** Routes carry only an id, under which a flow finds the app's callbacks. */
function createCallbackRegistry<Callbacks>(name: string) {
  const registered = new Map<string, Callbacks>();
  return {
    register(callbacks: Callbacks) {
      const callbackId = `${name}-${registered.size + 1}`;
      registered.set(callbackId, callbacks);
      return callbackId;
    },
    get(callbackId: string) {
      const callbacks = registered.get(callbackId);
      if (!callbacks) throw new Error(`A wallet flow was opened without registering "${callbackId}"`);
      return callbacks;
    },
  };
}

export const walletWithTravelDocumentCallbackRegistry = createCallbackRegistry<ShareCallbacks>('share');

export const walletWithoutTravelDocumentCallbackRegistry = createCallbackRegistry<
  ShareCallbacks & { onContinueCheckIn(): void }
>('add-and-share');

export const walletNotInstalledCallbackRegistry = createCallbackRegistry<
  FlowCallbacks & { onStayExplore(): void }
>('save');
