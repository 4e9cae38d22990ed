import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { PerLanguage } from '@tarvo/core/startup/referenceSource';
import { useMissingRecordQuestion } from '@tarvo/core/startup/useReferenceQuestion';
import type { Atom } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Typography } from '../atoms/Typography';
import { SPACINGS } from '../tokens/spacings';
import { Answered } from './Answered';

interface MissingRecordProps {
  /** The reference data that should hold the record. */
  kept: Atom<PerLanguage<unknown> | undefined>;
  loading?: ReactNode;
}

/** Stands in for a page whose subject is not stored: it may still come, could not be loaded, or does not exist. */
export function MissingRecord({ kept, loading }: MissingRecordProps) {
  const { t } = useSprintfTranslation();
  return (
    <Answered by={[useMissingRecordQuestion(kept)]} loading={loading}>
      <Typography variant="body7" style={styles.text}>
        {t('generic_no_results_found')}
      </Typography>
    </Answered>
  );
}

const styles = StyleSheet.create({ text: { padding: SPACINGS.c32, textAlign: 'center' } });
