/*
 * Decides which name the field and the header show, and saves an edited one. The field compares
 * the edit with the stored name it was typed over, and the header compares tag objects, so newly
 * fetched data can replace either without an effect to reset them.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { useLuggoUpdateTagMutation } from '@tarvo/core/domains/tags/tagMutations';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useState } from 'react';
import type { TagDetail } from './useTagDetail';

/** The name in the field. An edit lasts until the tag comes in with another name. */
export function useTagName(routeTag: LuggoTag, { tag }: TagDetail) {
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const [, update] = useLuggoUpdateTagMutation(routeTag.id);
  const [edit, setEdit] = useState<{ text: string; storedName: string }>();
  const [saved, setSaved] = useState<{ name: string } & Pick<TagDetail, 'tag'>>();
  // With "Blue" stored and "Red" typed, the field shows "Red"; once the stored name itself becomes
  // "Red", the edit no longer matches and the stored name is used.
  const storedName = (tag ?? routeTag).name;
  const text = edit && edit.storedName === storedName ? edit.text : storedName;

  function handleTagNameChange() {
    const name = text.trim();
    if (!name) return;
    void update.mutateAsync({ name }).then(
      () => {
        // Remembers the record the save was made against. The header shows the saved name until a
        // different tag object arrives.
        setSaved({ name, tag });
        showSnackbar({ type: 'info', message: t('luggo_detail_luggo_updated') });
      },
      () => showSnackbar({ type: 'error', message: t('luggo_detail_error_updating_tag') }),
    );
  }

  return {
    text,
    headerTitle: saved && saved.tag === tag ? saved.name : (tag?.name ?? ''),
    change: (typed: string) => setEdit({ text: typed, storedName }),
    save: handleTagNameChange,
  };
}

export type TagName = ReturnType<typeof useTagName>;
