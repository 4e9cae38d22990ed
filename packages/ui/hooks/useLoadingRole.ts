import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';

/** The properties by which a screen reader knows a view, or the system's spinner, as a sign of loading. */
export function useLoadingRole() {
  const { t } = useSprintfTranslation();
  return { accessible: true, role: 'progressbar', accessibilityLabel: t('accessibility_loading') } as const;
}
