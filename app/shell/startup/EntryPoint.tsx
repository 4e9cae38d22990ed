import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { AppMaintenanceScreenView } from '../maintenance/AppMaintenanceScreenView';
import { MainStack } from '../navigation/MainStack';
import { SplashOfflineErrorView } from '../splash/SplashOfflineErrorView';
import { BackgroundWork } from './BackgroundWork';
import { useStartupLoading } from './useStartupLoading';
import { useWalletStartup } from './useWalletStartup';

interface EntryPointProps {
  isOpenApiClientReady: boolean;
  /** The splash may go. */
  onReady(): void;
  onTryAgainButtonPress(): void;
}

/** Decides what follows the splash: the app, the maintenance notice or an error. */
export function EntryPoint({ isOpenApiClientReady, onReady, onTryAgainButtonPress }: EntryPointProps) {
  const isConnected = useIsConnected();
  const { isMainTncReady, hasFailed, closure, loadAgain } = useStartupLoading(
    isOpenApiClientReady,
    isConnected,
  );
  const isWalletSettled = useWalletStartup();
  const [attempt, setAttempt] = useState(1);

  // Loading starts only on a known network state. A later unknown reading must not close the app again.
  const isReady = isMainTncReady && isWalletSettled;
  const isMainStackShown = isReady && !closure;

  // Counted per attempt, since one that fails at once never shows as running.
  const isSettled = isReady || hasFailed;
  const settledAttempt = isSettled && attempt;
  const reportReady = useEffectEvent(onReady);
  // In the frame that draws what follows: as a mere effect it would wait for all that the home screen sets off.
  useLayoutEffect(() => {
    if (settledAttempt) reportReady();
  }, [settledAttempt]);

  useEffect(() => {
    if (!isMainStackShown) return;
    navigationQueue.onReady();
    return () => navigationQueue.onClosed();
  }, [isMainStackShown]);

  const isUnderMaintenance = Boolean(closure);
  useEffect(() => {
    if (isUnderMaintenance) navigationQueue.onMaintenance();
  }, [isUnderMaintenance]);

  function tryAgain() {
    onTryAgainButtonPress();
    setAttempt(attempt + 1);
    void loadAgain();
  }

  return (
    <>
      <BackgroundWork isDataReady={isReady} />
      {isMainStackShown && <MainStack isConnected={isConnected} />}
      {isSettled && closure && <AppMaintenanceScreenView {...closure} />}
      {hasFailed && !closure && <SplashOfflineErrorView onTryAgainButtonPress={tryAgain} />}
    </>
  );
}
