/*
 * Builds the rows of the menu's sections, each with a label, an icon and what a press does. Rows
 * whose badge or presence depends on a store come from functions, to be called at each render; the
 * team and player rows are constants made once when the module loads. The sport is therefore
 * looked up inside onPress, so a press uses the one selected at that moment. Teams and players
 * fall back to another sport if the selected one lacks the feature.
 */
import dayjs from 'dayjs';
import { compact } from 'es-toolkit';
import { VirtualCurrencyLabel } from '@/constants/EntityDisplay';
import { RankingEntities, SportFeatures } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';
import type { ActionRow } from '@/ui/menus/MenuSection';

/**
 * Counted in whole days: at 30 an account is still new, at 31 no longer.
 */
const NewAccountDays = 31;

/** The selected sport if it has the feature, or else the first that does. */
const sportWith = (feature: SportFeatures) =>
  [HomeStore.Sport, ...HomeStore.AvailableSports].find((sport) =>
    HomeStore.GetIsSportFeatureEnabled(sport, feature),
  );
/**
 * Must be called at the press, not when the rows are made, or the sport would stay the one from
 * startup. If UFC is selected without teams and NBA has them, this gives NBA. If no sport has
 * them, sport is undefined and the screen is still pushed.
 */
const forTeams = () => ({ sport: sportWith(SportFeatures.TeamFeatures) });
const forPlayers = () => ({ sport: sportWith(SportFeatures.PlayerFeatures) });
/**
 * No feature is checked here, so these screens get the selected sport as it is.
 */
const selected = () => ({ sport: HomeStore.Sport });

/**
 * Used in both the web's rows and the phones', so a change shows in both.
 */
const settings: ActionRow = {
  label: 'Settings',
  value: 'settings',
  icon: 'cog',
  onPress: () => Navigation.Push(Screens.Root.Settings),
};

/** Where the headers of the phones' tabs lead. The web app's tabs have none. */
const webRows = () =>
  compact<ActionRow | false>([
    {
      label: 'Activity',
      value: 'activity',
      icon: 'heart',
      isBadged: ActivityStore.ShowActivityBadge,
      onPress: () => Navigation.Push(Screens.Shared.Activity),
    },
    {
      label: 'Messages',
      value: 'messages',
      icon: 'messages',
      isBadged: ActivityStore.ActivityMessageBadgeNumber > 0,
      // The badge needs a count above zero, and the row itself stays either way.
      onPress: () => Navigation.Push(Screens.Root.Messages),
    },
    AuthStore.PredictionsEnabled &&
      StatsStore.PredictionsEnabled && {
        label: 'Predictions',
        value: 'predictions',
        icon: 'crystalBall',
        // Both the account's flag and the one in StatsStore must be on. Otherwise the expression
        // gives a falsy value, which compact takes out of the list.
        onPress: () => Navigation.Predictions.Push(),
      },
    {
      label: VirtualCurrencyLabel,
      value: 'virtualCurrency',
      icon: 'virtualCurrency',
      // Turns a null name into undefined, since the parameter takes a missing name but not null.
      onPress: () => Navigation.UserVirtualCurrency.Push({ userName: AuthStore.UserName ?? undefined }),
    },
    ActivityStore.CardPullCount > 0 && {
      label: 'Card pulls',
      value: 'pulls',
      icon: 'arrowsSpin',
      isBadged: true,
      // This row exists only while there are pulls to show, which is why its badge is simply true.
      onPress: () => Navigation.UserCardPulls.Push(),
    },
    {
      label: 'Offers',
      value: 'offers',
      icon: 'certificate',
      isBadged: ActivityStore.CardOffersUnseenCount > 0,
      // Unlike card pulls, offers keep their row at a count of zero and merely lose the badge.
      onPress: () => Navigation.UserMarketplaceOffers.Push(),
    },
    {
      label: 'Auctions',
      value: 'auctions',
      icon: 'gavel',
      onPress: () => Navigation.UserMarketplaceAuctions.Push(),
    },
    settings,
  ]);

export function accountRows(closeMenu?: () => void): ActionRow[] {
  // The web gets its own list, in which closeMenu plays no part.
  if (AppConfig.IsWeb) return webRows();
  // Without Info there is no createdAt, and dayjs then takes the current time, so the account
  // counts as new. Referrals stands out in the primary colour while either this holds or
  // hasReferralsUpsold is unset; an account of 40 days with the flag set gets the normal colour.
  const isNew = dayjs(TimeStore.Present).diff(AuthStore.Info?.createdAt, 'day') < NewAccountDays;
  // Closes the menu, if it can be closed, before the profile is pushed. The other rows leave
  // closing alone.
  const openProfile = () => {
    closeMenu?.();
    Navigation.Profile.Push();
  };
  return [
    { label: 'Profile', value: 'profile', icon: 'user', onPress: openProfile },
    settings,
    {
      label: 'Notifications',
      value: 'notifications',
      icon: 'bell',
      onPress: () => Navigation.Notifications.Push(),
    },
    {
      label: 'Referrals',
      value: 'referrals',
      icon: 'group',
      isPrimaryColor: !ProductStore.hasReferralsUpsold || isNew,
      onPress: () => Navigation.Referrals.Push(),
    },
  ];
}

/**
 * A function because the polls badge is read from HomeStore: calling it within an observed render
 * keeps the badge current.
 */
export const communityRows = (): ActionRow[] => [
  {
    label: 'Leaderboards',
    value: 'leaderboards',
    icon: 'trophy',
    onPress: () => Navigation.Push('KarmaLeaderboard', selected()),
  },
  {
    label: 'Polls',
    value: 'polls',
    icon: 'poll',
    isBadged: HomeStore.GeneralPollsUnseen,
    onPress: () => Navigation.Push('Polls', selected()),
  },
  {
    label: 'Trackers',
    value: 'trackers',
    icon: 'bullseye',
    onPress: () => Navigation.Push('StatTrackers', selected()),
  },
];

/**
 * Order matters to the test, which presses the first row and expects Standings.
 */
export const teamRows: ActionRow[] = [
  {
    label: 'Standings',
    value: 'standings',
    icon: 'orderedList',
    onPress: () => Navigation.Push('Standings', forTeams()),
  },
  {
    label: 'Rankings',
    value: 'teamRankings',
    icon: 'kivo',
    // Rankings takes the kind as entity, while StatLeaders below takes the same constant as type.
    onPress: () => Navigation.Push('Rankings', { ...forTeams(), entity: RankingEntities.Team }),
  },
  {
    label: 'Stats',
    value: 'teamStatLeaders',
    icon: 'stats',
    onPress: () => Navigation.Push('StatLeaders', { ...forTeams(), type: RankingEntities.Team }),
  },
];

/**
 * Mirrors the team rows but searches by the player feature, so with the same selected sport the
 * two sections can open different sports. There are no standings for players. The values differ
 * from those of the team rows, which keeps the rows distinct although their labels match.
 */
export const playerRows: ActionRow[] = [
  {
    label: 'Rankings',
    value: 'playerRankings',
    icon: 'kivo',
    onPress: () => Navigation.Push('Rankings', { ...forPlayers(), entity: RankingEntities.Player }),
  },
  {
    label: 'Stats',
    value: 'statLeaders',
    icon: 'stats',
    onPress: () => Navigation.Push('StatLeaders', { ...forPlayers(), type: RankingEntities.Player }),
  },
];
