import { useCallback, useEffect, useRef, useState } from 'react';
import { selectAccountsLength } from '../accounts/store/selectors';
import { useAppSelector } from '../store/hooks';
import { getMessage, getMessages, type InboxEntry, postMessage, type UrgentMessage } from './api';

/** Goes through the client's inbox; the current message is the one to show. */
export function useUrgentMessages() {
  const accountsLength = useAppSelector(selectAccountsLength);
  const isRequested = useRef(false);
  const isMounted = useRef(true);
  const [inbox, setInbox] = useState<{ messages: InboxEntry[]; position: number }>({
    messages: [],
    position: 0,
  });
  const [message, setMessage] = useState<UrgentMessage>();
  const { messages, position } = inbox;

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  useEffect(() => {
    if (!accountsLength || isRequested.current) return;
    isRequested.current = true;
    getMessages()
      .then((received) => {
        if (received && isMounted.current) setInbox({ messages: received, position: 0 });
      })
      .catch(() => undefined);
  }, [accountsLength]);

  const goOn = useCallback(
    () => setInbox((current) => ({ ...current, position: current.position + 1 })),
    [],
  );

  useEffect(() => {
    const { messageUuid, status } = messages[position] ?? {};
    if (!messageUuid || !status) return setMessage(undefined);
    if (status.toLowerCase() === 'read') return goOn();
    let isWanted = true;
    getMessage(messageUuid)
      .then((received) => {
        if (isWanted) setMessage(received);
      })
      .catch(() => {
        if (isWanted) goOn();
      });
    return () => {
      isWanted = false;
    };
  }, [messages, position, goOn]);

  const shown = useRef<UrgentMessage>(undefined);
  const onClose = () => {
    // A second press while the next one loads must not mark that one as read unseen.
    if (!message || shown.current === message) return;
    shown.current = message;
    const messageUuid = messages[position]?.messageUuid;
    if (messageUuid) postMessage(messageUuid).catch(() => undefined);
    goOn();
  };

  return { message, onClose };
}
