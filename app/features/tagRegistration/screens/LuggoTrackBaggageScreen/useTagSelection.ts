import type { LuggoTag } from '@tarvo/api/records';
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGO_DETAIL_LINK_NAME_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { removeItem, toggleItem } from '@tarvo/core/lists/items';
import { useState } from 'react';

/** Held by id, since every refetch may bring new records. */
export function useTagSelection(tags: LuggoTag[], preselectedId?: string) {
  const logTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.linkTagScreen });
  const [ids, setIds] = useState<string[]>([]);

  return {
    tags: ids.flatMap((id) => tags.find((tag) => tag.id === id) ?? []),
    clear: () => setIds([]),
    toggle(tag: LuggoTag) {
      if (isLuggoPro(tag))
        logTap('linkTAGLuggoProSelectTag', {
          button_name: LUGGO_DETAIL_LINK_NAME_MAPPING.SELECT_TAG,
          tag_id: tag.id,
        });
      setIds((current) => toggleItem(current, tag.id));
    },
    /** A row that is off cannot be unticked, so its tag leaves the selection. */
    onEnabledStatusChange({ id }: LuggoTag, isEnabled: boolean) {
      if (!isEnabled) setIds((current) => removeItem(current, id));
      // Reported again with each new record of the tag, by when others may have been chosen.
      else if (id === preselectedId) setIds((current) => (current.length > 0 ? current : [id]));
    },
  };
}

export type TagSelection = ReturnType<typeof useTagSelection>;
