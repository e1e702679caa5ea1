export type PushMessage = {
  title?: string;
  body?: string;
  data: Record<string, unknown>;
};

export { getPushToken, getStartMessage, onMessage, onOpened } from './push';
