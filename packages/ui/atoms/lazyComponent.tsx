import { type ComponentType, useEffect, useState } from 'react';

interface LazyProps<Props> {
  preload(): Promise<ComponentType<Props>>;
  loaded?: ComponentType<Props>;
  props: Props;
}

/** React would hold back what follows a suspended render for 300 ms, so this waits in a state of its own. */
function Lazy<Props extends object>({ preload, loaded, props }: LazyProps<Props>) {
  const [Component, setComponent] = useState(() => loaded);
  const [failure, setFailure] = useState<{ error: unknown }>();

  useEffect(() => {
    preload().then(
      (arrived) => setComponent(() => arrived),
      (error) => setFailure({ error }),
    );
  }, [preload]);

  if (failure) throw failure.error;
  return Component && <Component {...props} />;
}

/**
 * Loads a screen or a heavy widget on first use, and draws nothing until then. Make it the only way in, since on the
 * web a module that two screens import directly is loaded at start.
 */
export function lazyComponent<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  async function preload() {
    loaded ??= await load();
    return loaded;
  }
  return Object.assign((props: Props) => <Lazy preload={preload} loaded={loaded} props={props} />, {
    preload,
  });
}
