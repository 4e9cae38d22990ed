/*
 * Renders the address part of the e-mail form: the input with its error, and a link below it that
 * fills in a member's own address or opens the login. The parent owns both the address and the
 * flag for the invalid-address text. Typing and the fill-in link both go through change, so they
 * clear that flag in the same way.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { validateEmail } from '@tarvo/core/text/validators';
import { LinkText } from '@tarvo/ui/atoms/LinkText';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { useMemberLogin } from '../useMemberLogin';

const IDS = TEST_IDS.LuggoTrackMyBaggagePage.luggoEmailVerificationView;

export interface AddressFieldProps {
  email: string;
  emailTextInputTitle: string;
  /** What the service has against this address. It takes the place of the invalid-address text. */
  emailError: string;
  /**
   * Makes the input read-only while set. The link that fills in the member's address does not
   * depend on it, but on isUseYourEmailSectionVisible.
   */
  isCoolingDown: boolean;
  isAccountReconnect: boolean;
  isUseYourEmailSectionVisible: boolean;
  onEmailChange(text: string): void;
}

export function AddressSection(
  props: AddressFieldProps & { isErrorShown: boolean; onErrorShownChange(isShown: boolean): void },
) {
  const { email, emailTextInputTitle, emailError, isAccountReconnect, isErrorShown, onErrorShownChange } =
    props;
  const { t } = useSprintfTranslation();
  const { userProfile } = useAuth();
  const openLogin = useMemberLogin();
  // A profile without this field is treated like no profile: the login link is shown.
  const isMember = Boolean(userProfile?.encryptedProfileEmail);
  // The translation needs a %s where the link belongs. A text such as 'Member? %s now' splits into
  // 'Member? ' and ' now', which are drawn on either side of the link. Without the marker
  // afterLogin is undefined, and React draws nothing for it.
  const [beforeLogin, afterLogin] = t('luggo_register_email_login_section').split('%s');

  function change(text: string) {
    // Hides the invalid-address text at the first edit; a later blur or a refused code request can
    // raise it again. emailError is left to its owner.
    onErrorShownChange(false);
    props.onEmailChange(text);
  }

  // An empty emailError falls through to the local text, which appears only if isErrorShown is
  // set. Leaving an empty field raises no error. The login link wraps openLogin in an arrow
  // function, so the press event is not taken for its options.
  return (
    <View style={styles.section}>
      <Typography role="heading" variant="header5">
        {emailTextInputTitle}
      </Typography>
      {isMember && isAccountReconnect && (
        <Typography variant="small1">{t('luggo_reconnect_account_information')}</Typography>
      )}
      <TextInputField
        aria-label={emailTextInputTitle}
        placeholder={t('luggo_register_email_hint')}
        value={email}
        readOnly={props.isCoolingDown}
        autoCapitalize="none"
        inputMode="email"
        autoComplete="email"
        error={emailError || (isErrorShown ? t('verify_email_invalid_email_error_message') : undefined)}
        onChangeText={change}
        onBlur={() => onErrorShownChange(email !== '' && !validateEmail(email))}
      />
      {isMember && !isAccountReconnect && props.isUseYourEmailSectionVisible && (
        <Typography variant="small3">
          {t('luggo_register_email_already_member_start')}
          <LinkText
            variant="small3"
            testID={IDS.USE_YOUR_EMAIL_LINK}
            onPress={() => change(userProfile?.decryptedProfileEmail ?? '')}
          >
            {t('luggo_register_email_already_member_clickable')}
          </LinkText>
        </Typography>
      )}
      {!isMember && (
        <Typography variant="small3">
          {beforeLogin}
          <LinkText variant="small3" testID={IDS.LOGIN_SECTION_LINK} onPress={() => openLogin()}>
            {t('luggo_register_email_login_section_clickable')}
          </LinkText>
          {afterLogin}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: SPACINGS.c10 } });
