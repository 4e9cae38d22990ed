/*
 * Turns a profile into the three sections of the profile list, as data and not as a drawn list.
 * Details are translated or formatted here, whereas titles stay translation keys for the caller.
 * The list is built anew on each render, so it follows both the profile and the language. The
 * password row brings its own link, which opens the screen for changing it.
 */
import type { UserProfile } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import {
  birthdayText,
  formatPhoneCountryCode,
  residenceText,
  titleText,
} from '@tarvo/core/domains/member/profileTexts';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ReactNode } from 'react';

interface Section {
  title: TranslationKey;
  /**
   * An empty detail means that the row has no second line. The right element may also be false,
   * which React draws as nothing.
   */
  rows: { title: TranslationKey; detail: string; rightElement?: ReactNode }[];
}

/**
 * Being a component, it gets navigation and tap logging from its own hooks, and the hook below
 * needn't pass it anything.
 */
function ChangePasswordLink() {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  function open() {
    logUserAction('Pressed edit password button', 'EditProfileScreen');
    logTap('changePassword');
    navigation.navigate('EditPasswordScreen');
  }

  return (
    <Touchable
      hitSlop={SPACINGS.c15}
      onPress={open}
      testID={TEST_IDS.mePage.postLoginPage.MY_PROFILE_PAGE.CHANGE_PASSWORD_EDIT_BUTTON}
    >
      <Typography
        variant="body5"
        style={{ color: COLORS.qvxLinkBlue }}
      >{`${t('profile_change')} `}</Typography>
    </Touchable>
  );
}

export function useProfileSections(profile: UserProfile): Section[] {
  const { t, i18n } = useSprintfTranslation();
  const { phoneCountryCode, phoneNumber, title, residenceCountryCode: area, birthMonth, birthYear } = profile;
  // Shown for values that are absent and for empty strings alike, as the checks below test for
  // truthiness.
  const missing = t('generic_empty_value_placeholder');
  // One element serves both the email and the phone row; where the verified flag is false, the &&
  // yields false and no tick appears.
  const tick = <Picture name="selected/selected" label={t('member_verified_label')} />;
  // Both parts are required: a country code without a number gives the placeholder, not half a
  // phone number.
  const phone =
    phoneCountryCode && phoneNumber ? `${formatPhoneCountryCode(phoneCountryCode)} ${phoneNumber}` : missing;
  // Likewise a month without a year, or a year without a month, is treated as no birthday.
  const birthday =
    birthMonth && birthYear ? birthdayText(birthMonth, birthYear, i18n.resolvedLanguage) : missing;
  // The row of this mark has an empty detail, so the picture alone gives the answer and its label
  // has to say yes or no. A consent that is absent counts as no.
  const newsMark = profile.marketingDataConsent ? (
    <Picture name="icRadioSelected/icRadioSelected" size={16} label={t('generic_yes')} />
  ) : (
    <Picture name="icRadioUnselected/icRadioUnselected" size={16} label={t('generic_no')} />
  );

  // The order here is the order on the screen. The password's detail is a fixed row of eight
  // asterisks, so it tells nothing about the real length. One key titles both the first section
  // and its last row, which is allowed because React compares keys among siblings only.
  return [
    {
      title: 'profile_field_account',
      rows: [
        {
          title: 'profile_field_email',
          detail: profile.profileEmail || missing,
          rightElement: profile.isEmailVerified && tick,
        },
        {
          title: 'profile_field_mobile_number',
          detail: phone,
          rightElement: profile.isPhoneVerified && tick,
        },
        { title: 'profile_field_password', detail: '********', rightElement: <ChangePasswordLink /> },
        { title: 'profile_field_account', detail: t('profile_field_account_airport_visitor') },
      ],
    },
    {
      title: 'profile_field_profile',
      rows: [
        { title: 'profile_field_title', detail: title ? titleText(t, title) : missing },
        { title: 'edit_profile_field_first_name', detail: profile.firstname || missing },
        { title: 'edit_profile_field_last_name', detail: profile.lastname || missing },
        { title: 'profile_field_area_of_residence', detail: area ? residenceText(t, area) : missing },
        { title: 'profile_field_birthday', detail: birthday },
      ],
    },
    {
      title: 'profile_field_preferences',
      rows: [{ title: 'profile_field_latest_news_subscription', detail: '', rightElement: newsMark }],
    },
  ];
}
