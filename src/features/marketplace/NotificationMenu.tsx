/*
 * Turns the notification options into a menu of checkboxes and reports the id of a pressed row.
 * The ticks come from the settings passed in, so the owner has to update those for a tick to
 * change.
 */
import type { ListingNotificationOption, ListingNotificationSettings } from '@/api/records/marketplace';
import { serverIcon } from '@/constants/IconName';
import { Menu } from '@/ui/menus/Menu';

interface NotificationMenuProps {
  options: readonly ListingNotificationOption[];
  settings: ListingNotificationSettings;
  onToggle: (id: string) => void;
}

/** What the user wants to be told of a listing or an offer. */
export function NotificationMenu({ options, settings, onToggle }: NotificationMenuProps) {
  // An option missing from the settings shows as unticked, and one without an icon gets the bell.
  const rows = options.map(({ id, label, icon }) => ({
    ...{ id, label, icon: serverIcon(icon || 'bell') },
    ...{ isCheckbox: true, isSelected: Boolean(settings[id]) },
  }));
  return <Menu<string> options={rows} rowSize="sm" onConfirm={(id) => void onToggle(id)} />;
}
