import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';

/** The notes are parted by a line break that is written out, backslash and all. */
export function NotesSection() {
  const { t } = useSprintfTranslation();
  return t('valet_parking_date_selection_notes_details')
    .split('\\n')
    .filter((note) => note.trim())
    .map((note) => (
      <Typography key={note} variant="small1">
        {note}
      </Typography>
    ));
}
