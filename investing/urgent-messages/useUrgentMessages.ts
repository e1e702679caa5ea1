import { useEffect, useRef, useState } from 'react';
import { selectHasAccounts } from '../accounts/store/selectors';
import { useAppSelector } from '../store/hooks';
import { getMessage, getMessages, postMessage } from './api';
import type { InboxEntry, UrgentMessage } from './replies';

/** Goes through the client's inbox; the current message is the one to show. */
export function useUrgentMessages() {
  const hasAccounts = useAppSelector(selectHasAccounts);
  const isRequested = useRef(false);
  const [inbox, setInbox] = useState<InboxEntry[]>([]);
  const [position, setPosition] = useState(0);
  const [message, setMessage] = useState<UrgentMessage & { position: number }>();

  useEffect(() => {
    if (!hasAccounts || isRequested.current) return;
    isRequested.current = true;
    getMessages().then(setInbox, () => undefined);
  }, [hasAccounts]);

  useEffect(() => {
    const { messageUuid, status } = inbox[position] ?? {};
    if (!messageUuid || !status) return setMessage(undefined);
    const goOn = () => setPosition(position + 1);
    if (status.toLowerCase() === 'read') return goOn();
    getMessage(messageUuid).then((received) => setMessage({ ...received, position }), goOn);
  }, [inbox, position]);

  const onClose = () => {
    const messageUuid = inbox[position]?.messageUuid;
    // While the next one still loads, it would be marked as read though nobody has seen it.
    if (!messageUuid || message?.position !== position) return;
    postMessage(messageUuid).catch(() => undefined);
    setPosition(position + 1);
  };

  return { message, onClose };
}
