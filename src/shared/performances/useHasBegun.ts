import { useContext } from 'react';
import type { Timestamp } from '@/api/records/common';
import { TimeContext } from '@/ui/TimeContext';

/** By the clock that moves once a minute. Without a readable time a game has not begun. */
export function useHasBegun(dateTime: Timestamp | null | undefined): boolean {
  return Date.parse(useContext(TimeContext).now) > Date.parse(dateTime ?? '');
}
