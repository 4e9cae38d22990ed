function ignore(level: 'log' | 'info' | 'warn', start: string) {
  const print = console[level];
  console[level] = (...parts) => {
    if (!String(parts[0]).startsWith(start)) print(...parts);
  };
}

// Route parameters may hold functions: the navigation state is never stored.
ignore('warn', 'Non-serializable values');
// Printed at every start of the whole app.
ignore('log', 'Initializing Firebase');
ignore('info', 'Initializing react-native-branch');
// Advice of the push library on iOS.
ignore('warn', 'Usage of "registerDeviceForRemoteMessages()" is not required');
// iOS needs the header to post a form. Android posts nothing else.
ignore('warn', 'WebView: `source.headers` is not supported when using POST');
