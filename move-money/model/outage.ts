import { getNowET } from '@tolvar/common-kit';

/** Hours of the Eastern day between which no instant deposit goes through. */
export const INSTANT_DEPOSIT_FROM_HOUR = 2;
export const INSTANT_DEPOSIT_TO_HOUR = 5;

export function isInstantDepositsOutage() {
  const hour = getNowET().hour();
  return hour >= INSTANT_DEPOSIT_FROM_HOUR && hour < INSTANT_DEPOSIT_TO_HOUR;
}
