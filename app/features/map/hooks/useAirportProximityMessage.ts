/*
 * When the airport flag turns true, creates a campaign message in the backend's inbox and then
 * sends a notification with the same texts. The time of the last welcome lies in the global store
 * and throttles the next one. It is recorded before the request and put back only after a refusal.
 */
import { inboxControllerCreateMessage } from '@tarvo/api/operations';
import { isAtAirportAtom } from '@tarvo/core/domains/map/mapAtoms';
import {
  canSendProximityMessage,
  lastProximityMessageSentAtAtom,
  recordProximityMessageSent,
} from '@tarvo/core/domains/map/proximityThrottle';
import { useNotification } from '@tarvo/core/domains/notifications/notificationContext';
import { refusalOf } from '@tarvo/core/http/failure';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { network } from '@tarvo/platform/network';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';

const debug = debugLogger('tarvo:app:hooks:useAirportProximityMessage');

/** Welcomes a traveller who arrives at the airport, in the inbox and with a notification. */
export function useAirportProximityMessage() {
  const { t } = useSprintfTranslation();
  const language = useBackendLanguage();
  const { sendNotification } = useNotification();
  const isAtAirport = useAtomValue(isAtAirportAtom);
  const isSending = useRef(false);

  async function send() {
    const texts = { title: t('airport_proximity_welcome_title'), body: t('airport_proximity_welcome_body') };
    // The message comes first, because the notification carries its content id; if this call
    // rejects, no notification is sent.
    const { data: envelope } = await inboxControllerCreateMessage({
      body: { ...texts, type: 'campaign', deliveryTimestamp: Date.now(), read: false, language },
    });
    void sendNotification({
      ...texts,
      data: { type: 'campaign', contentId: envelope.data?.contentId ?? undefined },
    });
  }

  // As an effect event it reads the current texts and language, while a change of language does
  // not run the effect again.
  const welcome = useEffectEvent(async () => {
    const previous = globalStore.get(lastProximityMessageSentAtAtom);
    if (!canSendProximityMessage(new Date(), previous)) return debug('proximity message throttled, skipping');
    // An unknown connection state does not stop the welcome, only a definite false does. Nothing
    // has been recorded yet, so the next arrival can try again.
    if (isSending.current || network.isConnected() === false) return;

    isSending.current = true;
    recordProximityMessageSent(new Date());
    try {
      await send();
    } catch (error) {
      // When only the answer was lost, the welcome lies in the inbox, and the next arrival would add another.
      if (refusalOf(error)) globalStore.set(lastProximityMessageSentAtAtom, previous);
    }
    isSending.current = false;
  });

  useEffect(() => {
    // A flag that is already true at mount counts as an arrival too.
    if (isAtAirport) void welcome();
  }, [isAtAirport]);
}
