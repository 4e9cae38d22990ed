/**
 * Reads settings one by one and collects what is wrong with them, so that a build names every
 * missing value at once. Outside a release, a value that is not given takes its sandbox default.
 */
export function createSettingsReader(isRelease: boolean, prefix = 'EXPO_PUBLIC_') {
  const problems: string[] = [];

  function text(name: string, given: string | undefined, sandboxDefault: string): string {
    if (!given && isRelease) problems.push(`${prefix}${name} is missing`);
    return given || sandboxDefault;
  }

  function matching(pattern: RegExp, expected: string): typeof text {
    return (name, given, sandboxDefault) => {
      if (given && !pattern.test(given)) problems.push(`${prefix}${name} is not ${expected}`);
      return text(name, given, sandboxDefault);
    };
  }

  return {
    text,
    url: matching(/^https?:\/\/[^\s/]+(\/\S*)?$/, 'a web address'),
    origin: matching(/^https?:\/\/[^\s/]+$/, 'a web address without a path'),
    socketOrigin: matching(/^(ws|http)s?:\/\/[^\s/]+$/, 'a socket address without a path'),
    wholeNumber: matching(/^[1-9]\d*$/, 'a whole number'),
    flag: matching(/^[01]$/, '0 or 1'),
    hex: matching(/^[0-9a-f]+$/i, 'hexadecimal'),
    digits: (count: number) => matching(new RegExp(`^\\d{${count}}$`), `${count} digits`),
    number: (name: string, given: string | undefined, sandboxDefault: number) =>
      Number(matching(/^-?\d+(\.\d+)?$/, 'a number')(name, given, String(sandboxDefault))),
    /** A PEM key, whose line breaks are written as \n in an environment file. */
    pem: (name: string, given: string | undefined, sandboxDefault: string) =>
      matching(/^-----BEGIN /, 'a PEM key')(name, given, sandboxDefault).replaceAll('\\n', '\n'),
    assertComplete() {
      if (problems.length > 0) throw new Error(['Invalid settings:', ...problems].join('\n- '));
    },
  };
}
