import { momentET } from '@tolvar/common-kit';

/** 0 for an end that is over, missing or unreadable. */
export function getTimeLeft(lockoutEnd?: string) {
  const left = Date.parse(lockoutEnd ?? '') ? momentET(lockoutEnd).diff(momentET()) : 0;
  return Math.max(0, left || 0);
}
