/*
 * Asks for a name for the tag whose id came with the route and registers the tag under it. The
 * button runs register, which ends in onSuccess or onError. Success logs the event and restarts at
 * the tag centre, while a failure empties the field, marks it red and keeps the user here for
 * another try.
 */
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent, useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { errorText } from '@tarvo/core/domains/tags/errorText';
import { restartAtTagCentre } from '@tarvo/core/domains/tags/restartAtTagCentre';
import { useLuggoRegisterTagMutation } from '@tarvo/core/domains/tags/tagMutations';
import { MAX_TAG_NAME_LENGTH } from '@tarvo/core/domains/tags/tagName';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { keyboard } from '@tarvo/platform/keyboard';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOneAtATime } from '../../hooks/useOneAtATime';
import { useTellOutcome } from '../../hooks/useTellOutcome';

export function LuggoRegisterNamingScreen({ route }: ScreenProps<'LuggoRegisterNamingScreen'>) {
  const navigation = useTypedNavigation();
  const { id } = route.params;
  const { t } = useSprintfTranslation();
  const { logButtonClick } = useTrackingHelper();
  const logTap = useLogTap();
  const { showSnackbar } = useSnackbar();
  const { tellFailure } = useTellOutcome();
  const [, registration] = useLuggoRegisterTagMutation();
  const [name, setName] = useState('');
  const [hasError, setHasError] = useState(false);
  // The text of the latest failure, for the error event below. It is undefined until an attempt
  // has failed and is not cleared by a later one.
  const [label, setLabel] = useState<string>();

  useHeaderNavigationV2({ headerTitle: t('luggo_register_scanner_title') });
  useLogPageEvent({
    pageName: 'luggoCenterScreen',
    firebase: {
      eventType: 'error',
      eventParams: { screen: FIREBASE_SCREEN_NAME_MAPPING.luggoCenterScreen, label },
    },
  });

  // The snackbar is requested before the restart, because this screen is left behind by it.
  function onSuccess() {
    logTap('luggoRegisterAfterRegisterGiveNameTap');
    logButtonClick({
      buttonName: 'luggoRegisterSuccess',
      firebase: { eventType: 'success', eventParams: { tagid: id } },
    });
    showSnackbar({ type: 'info', message: t('luggo_list_luggo_added') });
    restartAtTagCentre(navigation);
  }

  function onError(error: unknown) {
    // An empty name also disables the button, so nothing can be sent again until something has
    // been typed.
    setName('');
    tellFailure();
    setHasError(true);
    setLabel(errorText(error));
  }

  // The handlers are awaited along with the request, so the promise given to useOneAtATime settles
  // only after one of them has run.
  const register = useOneAtATime(async () => {
    keyboard.dismiss();
    // The button is disabled only for an empty field, so a name of three spaces gets this far. It
    // takes the same path as a failed request, without any request being made. The trimmed text
    // serves this check alone; the name is sent as typed.
    if (!name.trim()) return onError(new Error('tag name cannot be empty'));
    // The red line goes when a new attempt begins, not while the user is typing.
    setHasError(false);
    await registration.mutateAsync({ id, name }).then(onSuccess, onError);
  });

  return (
    <ActionPage
      isActionAboveKeyboard
      contentContainerStyle={styles.page}
      action={{
        children: t('luggo_register_name_button_add'),
        disabled: !name,
        isLoading: registration.isPending,
        onPress: () => void register(),
      }}
    >
      <Picture name="icNameLuggo/icNameLuggo" size={100} style={styles.picture} />
      <Typography role="heading" variant="header3" style={styles.heading}>
        {t('luggo_register_name_header')}
      </Typography>
      <TextInputField
        aria-label={t('luggo_register_name_title')}
        placeholder={t('luggo_register_name_hint')}
        value={name}
        maxLength={MAX_TAG_NAME_LENGTH}
        onChangeText={setName}
        textInputContainerStyle={hasError && styles.invalid}
      />
    </ActionPage>
  );
}

/**
 * The invalid style changes just the colour of the lower border, so the field keeps its size when
 * an attempt fails.
 */
const styles = StyleSheet.create({
  page: { gap: SPACINGS.c24 },
  picture: { alignSelf: 'center', marginTop: SPACINGS.c20 },
  heading: { textAlign: 'center' },
  invalid: { borderBottomColor: COLORS.red },
});
