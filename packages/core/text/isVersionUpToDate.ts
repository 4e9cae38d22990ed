const partsOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** A missing or unreadable part counts as 0, so "2.2" equals "2.2.0". */
export function isVersionUpToDate(installed: string, minimal: string) {
  const installedParts = partsOf(installed);
  const difference = partsOf(minimal)
    .map((part, index) => (installedParts[index] ?? 0) - part)
    .find((gap) => gap !== 0);
  return (difference ?? 0) >= 0;
}
