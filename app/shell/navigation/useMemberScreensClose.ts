import { onMemberGone } from '@tarvo/core/auth/credentials';
import { leaveAll } from '@tarvo/core/navigation/leaveUnseen';
import { useEffect } from 'react';
import { memberScreens } from './screenLoaders';

/** However the login ends. */
export const useMemberScreensClose = () =>
  useEffect(() => onMemberGone(() => leaveAll(Object.keys(memberScreens))), []);
