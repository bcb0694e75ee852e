import type { ActivityDetails } from '@/api/records/activity';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';

/** Where a piece of news or a change of the balance leads: to an address of the app, or to a modal that it names. */
export function openTarget({
  path,
  targetModal,
  day,
}: Pick<ActivityDetails, 'path' | 'targetModal' | 'day'>) {
  if (path) void Navigation.NavigateToPath(path);
  else if (targetModal === 'UserPassEarningsDayBreakdown' && day) {
    void ModalStore.Modals.UserPassEarningsDayBreakdown({ day });
  }
}
