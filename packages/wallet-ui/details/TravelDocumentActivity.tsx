/*
 * Lists what has happened to a document, or shows a single state in place of the list: a spinner,
 * a failure or a note that there is nothing yet. Rows take their icon from the activity type and
 * their second line from the subject and the time. Entries that carry claims can be pressed, and
 * the press goes up to the parent with the whole activity.
 */
import type { CredentialActivity, CredentialActivityType } from '@tarvo/wallet-core';
import { StyleSheet, View } from 'react-native';
import { Icons } from '../assets/Assets';
import { Images } from '../assets/Images';
import type { Drawing } from '../assets/icons/iconStyles';
import { type CredentialDisplay, documentNameOf } from '../cards/credentialDisplay';
import { IconRow } from '../components/CustomList';
import { CustomSpinner } from '../components/CustomSpinner';
import { Message } from '../components/Message';
import { describeFailure } from '../notices/failures';
import { formatMoment } from '../texts/dates';
import { useLocale } from '../texts/locale';
import { inLocale, useT } from '../texts/translate';
import type { ThemeColor } from '../theme/theme';

/**
 * The Record type makes the compiler demand an entry for a newly added activity type. Where
 * `iconColor` is left out, IconRow's own default applies.
 */
const LOOKS: Record<CredentialActivityType, { icon: Drawing; iconColor?: ThemeColor }> = {
  dataShared: { icon: Icons.Regular.CheckCircle, iconColor: 'iconPositiveDefault' },
  sharingFailed: { icon: Icons.Bold.ExclamationMark, iconColor: 'iconNegativeDefault' },
  sharingStopped: { icon: Icons.Bold.Prohibit, iconColor: 'textNeutralSecondary' },
  travelDocumentAdded: { icon: Icons.Regular.PlusCircle },
  travelDocumentReplaced: { icon: Icons.Regular.Cards },
  travelDocumentExpired: { icon: Icons.Fill.Clock, iconColor: 'iconNegativeDefault' },
};

interface ActivityProps {
  activities: CredentialActivity[];
  isLoading: boolean;
  error: unknown;
  /**
   * Names the document in entries without claims; if absent, these show just the time.
   */
  credentialDisplay?: CredentialDisplay;
  /** Only entries about a request have more to show. */
  onActivityPress(activity: CredentialActivity): void;
}

export function TravelDocumentActivity({
  activities,
  isLoading,
  error,
  credentialDisplay,
  onActivityPress,
}: ActivityProps) {
  const t = useT();
  const { locale } = useLocale();

  // Loading comes first, so a list that is still empty shows the spinner and not the empty note.
  // An error comes before the empty note and also replaces activities that are present.
  if (isLoading || error || activities.length === 0) {
    const message = error
      ? describeFailure(error)
      : { picture: Images.Files, title: t('youHaveNoActivityYet') };
    return <View style={styles.state}>{isLoading ? <CustomSpinner /> : <Message {...message} />}</View>;
  }

  // Claims mark an entry about a request, which is named after the airline, or with the `zumo`
  // text if there is no name. An empty claims array still counts as a request. Other entries are
  // named after the document.
  function subjectOf({ claims, airlineName }: CredentialActivity) {
    if (claims) return inLocale(airlineName, locale) ?? t('zumo');
    return credentialDisplay && documentNameOf(credentialDisplay);
  }

  // `filter(Boolean)` drops a missing subject, so the time stands alone without a leading dot.
  // Without claims `onPress` is undefined, and IconRow draws a row that cannot be pressed.
  return activities.map((activity) => (
    <IconRow
      key={`${activity.type}-${activity.at}`}
      {...LOOKS[activity.type]}
      primaryText={t(activity.type)}
      secondaryText={[subjectOf(activity), formatMoment(activity.at, locale)].filter(Boolean).join(' · ')}
      onPress={activity.claims && (() => onActivityPress(activity))}
    />
  ));
}

/**
 * `flexGrow` takes effect when the surrounding scroll content is itself stretched, as
 * TravelDocumentDetailsContent does for the empty list.
 */
const styles = StyleSheet.create({ state: { flexGrow: 1, justifyContent: 'center', paddingVertical: 40 } });
