/*
 * Unfolds a one-line greeting once a user profile is there. Logged-in users are greeted by name,
 * others with the general text.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ExpandableView } from '@tarvo/ui/atoms/ExpandableView';
import { Typography } from '@tarvo/ui/atoms/Typography';
import Animated, { FadeIn } from 'react-native-reanimated';

/**
 * Shared by the unfolding and the fade, so that both take equally long.
 */
const OPENING_MS = 300;

export function GreetingView() {
  const { t } = useSprintfTranslation();
  const { isLoggedIn, userProfile } = useAuth();

  // A missing first or last name goes in as an empty string, so the personalised text still gets
  // both arguments.
  return (
    <ExpandableView isExpanded={userProfile !== null} animationDuration={OPENING_MS}>
      {userProfile && (
        <Animated.View entering={FadeIn.duration(OPENING_MS)}>
          <Typography role="heading" variant="header6" numberOfLines={1}>
            {isLoggedIn
              ? t(
                  'home_header_welcome_message_personalized',
                  userProfile.firstname ?? '',
                  userProfile.lastname ?? '',
                )
              : t('home_header_welcome_message')}
          </Typography>
        </Animated.View>
      )}
    </ExpandableView>
  );
}
