/*
 * Lists the privacy settings as menu rows, each with its present level as a badge. A press opens a
 * menu of the levels that the setting permits, and the choice is sent to the server within the
 * whole record. The answer then replaces the record in AuthStore, which the observing screen
 * reads, so badges follow from there. Local state covers the busy overlay alone.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import { UserPrivacySettingTypeDisplay, VisibilityTypeDisplay } from '@/constants/AccountTexts';
import type { IconName } from '@/constants/IconName';
import {
  NonePrivacySettingTypes,
  UserPrivacySettingTypes as Types,
  VisibilityTypes,
} from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { type ActionRow, MenuSection } from '@/ui/menus/MenuSection';
import { SettingsPage } from './SettingsPage';

type Setting = [type: Types, label: string, icon: IconName, description: string];

/**
 * The keys double as section headings, and both sections and rows appear in the order written
 * here.
 */
const sections: Record<string, Setting[]> = {
  General: [
    [Types.ReplyAllowedVisibility, 'Replies', 'arrowRight', 'Who can reply to your comments'],
    [Types.MessageVisibility, 'Messages', 'messages', 'Who can send you direct messages'],
    [Types.FriendVisibility, 'Friends', 'friends', 'Who can request to add you as a friend'],
  ],
  Visibility: [
    [Types.StatsVisibility, 'Stats', 'stats', 'Who can view your upvotes, records and games'],
    [Types.ConnectionVisibility, 'Connections', 'checkmark', 'Who can view your following and followers'],
    [Types.FeedVisibility, 'Feed', 'comment', 'Who can view your profile feed'],
  ],
  Notifications: [
    [Types.MentionVisibility, 'Mention notifications', 'at', 'Who can notify you when they mention you'],
    [Types.ReplyVisibility, 'Reply notifications', 'arrowRight', 'Who can notify you when they reply to you'],
    [
      Types.OfferNotiVisibility,
      'Offer notifications',
      'certificate',
      'Who can notify you when they send an offer',
    ],
  ],
};

/**
 * These rows navigate and carry no level, so they do not pass through `rowOf`.
 */
const userRows: ActionRow[] = [
  { label: 'Muted members', value: 'mutedusers', icon: 'mute', onPress: () => Navigation.MutedUsers.Push() },
  {
    label: 'Blocked members',
    value: 'blockedusers',
    icon: 'hand',
    onPress: () => Navigation.BlockedUsers.Push(),
  },
];

const { All, Following, Friends, None } = VisibilityTypes;

/**
 * With nothing recorded, connections count as None and all other types as All. The menu marks this
 * level even where the badge is left out.
 */
const levelOf = (type: Types) =>
  AuthStore.Info?.privacySettings?.[type] ?? (type === Types.ConnectionVisibility ? None : All);

/** What the server has left out of its record is not guessed at, but for offers, which older records lack. */
function badgeOf(type: Types) {
  const settings = AuthStore.Info?.privacySettings;
  // With no record at all, the defaults are shown. Once there is one, a missing entry yields no
  // badge, while a missing offers entry still shows the text for All.
  const isKnown = !settings || settings[type] || type === Types.OfferNotiVisibility;
  return isKnown ? VisibilityTypeDisplay[levelOf(type)] : null;
}

function askForLevel(type: Types) {
  // The order of the pushes is the order in the menu. Friend requests leave out Friends and so
  // start from All and Following, with None added if the table permits it.
  const levels: VisibilityTypes[] = [All, Following];
  if (type !== Types.FriendVisibility) levels.push(Friends);
  if (NonePrivacySettingTypes[type]) levels.push(None);
  return ModalStore.Modals.Menu({
    header: UserPrivacySettingTypeDisplay[type],
    options: levels.map((value) => ({ value, label: VisibilityTypeDisplay[value] })),
    selectedValue: levelOf(type),
  });
}

async function save(type: Types, level: VisibilityTypes) {
  // Lays the one changed level over the record known so far, since the request carries all of
  // them. If there is no record yet, it holds this type alone.
  const settings = { ...AuthStore.Info?.privacySettings, [type]: level };
  const request = Api.User.UpdateUserPrivacySettings(settings);
  // Wraps the bare record with a `success` flag for `send`; an empty answer counts as not
  // successful.
  const answer = await send(
    request.then((privacySettings) => ({ success: Boolean(privacySettings), privacySettings })),
  );
  // Without an answer the store is left alone, and the badge keeps the old level.
  if (answer) AuthStore.SetInfo({ privacySettings: answer.privacySettings });
}

/** Who may reach the user, and see what of them. A badge changes only when the server has agreed. */
export const PrivacyScreen = observer(function PrivacyScreen() {
  const [isLoading, setIsLoading] = useState(false);

  const rowOf = ([type, label, icon, description]: Setting): ActionRow => ({
    value: type,
    label,
    icon,
    description,
    detail: badgeOf(type),
    isDetailBadge: true,
    async onPress() {
      const { value } = await askForLevel(type);
      // Without a value from the menu there is nothing to save.
      if (!value) return;
      // Set after the menu has answered, so the overlay covers the request and not the time spent
      // choosing.
      setIsLoading(true);
      await save(type, value);
      setIsLoading(false);
    },
  });

  return (
    <SettingsPage isBusy={isLoading}>
      {Object.entries(sections).map(([header, settings]) => (
        <MenuSection key={header} header={header} rows={settings.map(rowOf)} />
      ))}
      <MenuSection header="Users" rows={userRows} hasChevron />
    </SettingsPage>
  );
});
