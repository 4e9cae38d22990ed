/*
 * Watches for a guest who logs in while the screen is open, fetches that member's tags and moves
 * on accordingly. Verified members with active tags land in the tag centre; those without go back
 * if they came to reconnect, and otherwise stay.
 */
import { CommonActions, useIsFocused } from '@react-navigation/native';
import { useAuth } from '@tarvo/core/auth/authContext';
import { useMemberId } from '@tarvo/core/auth/useMemberId';
import { getActiveTags } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoGetTagsLazyQuery } from '@tarvo/core/domains/tags/tagQueries';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useEffect, useEffectEvent, useState } from 'react';

/** A member who logs in here may turn out to have tags already. Tells whether those are being fetched. */
export function useFreshLogin(isAccountReconnect: boolean) {
  const navigation = useTypedNavigation();
  const isFocused = useIsFocused();
  const { isLoggedIn, userProfile } = useAuth();
  const [, { refetch, isFetching }] = useLuggoGetTagsLazyQuery();
  const memberId = useMemberId();
  // Fixed at the first render, so the login itself does not change it.
  const [beganAsGuest] = useState(memberId === undefined);
  const isVerified = Boolean(userProfile?.isLuggoEmailVerified);

  const leave = useEffectEvent((hasTags: boolean) => {
    if (!hasTags) return isAccountReconnect && navigation.goBack();
    // The top two routes are dropped. Of five, three are kept, and index 3 is then the landing
    // screen. Keeping the keys lets the remaining screens keep their state.
    const kept = navigation
      .getState()
      .routes.slice(0, -2)
      .map(({ key, name, params }) => ({ key, name, params }));
    navigation.dispatch(
      CommonActions.reset({ index: kept.length, routes: [...kept, { name: 'LuggoCenterLandingScreen' }] }),
    );
  });

  useEffect(() => {
    if (!isFocused || !beganAsGuest || !isLoggedIn) return;
    let isCurrent = true;
    void refetch().then((answer) => {
      // An answer is ignored once focus or login state has changed. An unverified member stays put
      // until the verified flag turns true, which runs the effect again.
      if (isCurrent && isVerified) leave(getActiveTags(answer.data?.data?.data?.tags).length > 0);
    });
    return () => {
      isCurrent = false;
    };
  }, [isFocused, beganAsGuest, isLoggedIn, isVerified, refetch]);

  return isFetching;
}
