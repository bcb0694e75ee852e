/*
 * Holds the fixed texts, orders, flags and pictures with which profiles, badges, group rights and
 * karma leaderboards are shown. Most tables are looked up by a value from SharedConstants and
 * typed as a full Record, so a new member of such an enumeration stops the build until it has an
 * entry here. Arrays and priority numbers carry the order, while the label records carry only
 * text. Everything is built once on load and shared by its importers. The outer objects are
 * frozen, so copy one before sorting or changing it.
 */
import {
  GroupPermissions,
  KarmaLeaderboardTypes,
  ThemeColors,
  UserBadgeCategories,
  UserProfileSectionTypes,
} from './SharedConstants';
import type { Table } from './Table';

/**
 * The array order is the section order. Unlike the Record tables, an array type does not demand
 * every member: a section added to the enumeration compiles without being listed here, and has to
 * be put in by hand at its place.
 */
export const DefaultProfileSections: readonly UserProfileSectionTypes[] = Object.freeze([
  UserProfileSectionTypes.About,
  UserProfileSectionTypes.Stats,
  UserProfileSectionTypes.Favorites,
  UserProfileSectionTypes.DraftStats,
  UserProfileSectionTypes.Cards,
  UserProfileSectionTypes.CardAlbums,
  UserProfileSectionTypes.Badges,
  UserProfileSectionTypes.Leaderboard,
  UserProfileSectionTypes.Statlines,
  UserProfileSectionTypes.Albums,
  UserProfileSectionTypes.Brawls,
]);

/**
 * Labels may differ from the member names: DraftStats reads "Drafts" and CardAlbums reads
 * "Galleries", which keeps it apart from Albums. The entries are not in the order of
 * DefaultProfileSections, so don't walk this record to lay out a profile.
 */
export const ProfileSectionToLabel: Readonly<Record<UserProfileSectionTypes, string>> = Object.freeze({
  [UserProfileSectionTypes.About]: 'About',
  [UserProfileSectionTypes.Stats]: 'Stats',
  [UserProfileSectionTypes.DraftStats]: 'Drafts',
  [UserProfileSectionTypes.Favorites]: 'Favorites',
  [UserProfileSectionTypes.Badges]: 'Badges',
  [UserProfileSectionTypes.Leaderboard]: 'Leaderboard trophies',
  [UserProfileSectionTypes.Statlines]: 'Statline trophies',
  [UserProfileSectionTypes.Albums]: 'Albums',
  [UserProfileSectionTypes.CardAlbums]: 'Galleries',
  [UserProfileSectionTypes.Brawls]: 'Brawls',
  [UserProfileSectionTypes.Cards]: 'Cards',
});

/**
 * Each text equals its key at present. To reword a category, change the text here and leave the
 * enumeration value, which the server shares.
 */
export const UserBadgeCategoryDisplay: Readonly<Record<UserBadgeCategories, string>> = Object.freeze({
  [UserBadgeCategories.General]: 'General',
  [UserBadgeCategories.Karma]: 'Karma',
  [UserBadgeCategories.Rank]: 'Rank',
  [UserBadgeCategories.Upvotes]: 'Upvotes',
  [UserBadgeCategories.Games]: 'Games',
  [UserBadgeCategories.Polls]: 'Polls',
  [UserBadgeCategories.Challenges]: 'Challenges',
});

/** The order of the categories, 1 first. */
export const UserBadgeCategoryToPriority: Readonly<Record<UserBadgeCategories, number>> = Object.freeze({
  [UserBadgeCategories.General]: 1,
  [UserBadgeCategories.Karma]: 2,
  [UserBadgeCategories.Rank]: 3,
  [UserBadgeCategories.Upvotes]: 4,
  [UserBadgeCategories.Games]: 5,
  [UserBadgeCategories.Polls]: 6,
  [UserBadgeCategories.Challenges]: 7,
});

/** Badges that a user can mark as favourites. */
export const NumBadgeFavorites = 24;

export interface GroupPermissionInfo {
  /**
   * One bit, not a set of rights. A member's number 7 is 1 + 2 + 4, so it holds Comment, Reply and
   * Invite; test it with a bitwise AND against this value.
   */
  readonly Permission: GroupPermissions;
  readonly Label: string;
  readonly Description: string;
  /** The order in which rights are shown, lowest first. */
  readonly Priority: number;
  /**
   * True for Moderate and Manage, the two rights with the highest priorities.
   */
  readonly Warn: boolean;
  /**
   * Has the same values as Warn in the table below but is a flag of its own, so set both when
   * adding a right.
   */
  readonly Advanced: boolean;
}

/**
 * Keyed by the member's name, not its bit: look up "Invite", not 4. Priorities leave gaps so that
 * a right can be slotted in without renumbering, as CommunityModerate at 45 sits between 40 and
 * 50.
 */
export const GroupPermissionDisplay: Readonly<Record<keyof typeof GroupPermissions, GroupPermissionInfo>> =
  Object.freeze({
    Comment: {
      Permission: GroupPermissions.Comment,
      Label: 'Comment',
      Description: 'Can comment on content',
      Priority: 10,
      Warn: false,
      Advanced: false,
    },
    Reply: {
      Permission: GroupPermissions.Reply,
      Label: 'Reply',
      Description: 'Can reply to comments',
      Priority: 20,
      Warn: false,
      Advanced: false,
    },
    Invite: {
      Permission: GroupPermissions.Invite,
      Label: 'Invite',
      Description: 'Can view the code for the group',
      Priority: 30,
      Warn: false,
      Advanced: false,
    },
    CommentModerate: {
      Permission: GroupPermissions.CommentModerate,
      Label: 'Moderate comments',
      Description: 'Can delete comments on content',
      Priority: 40,
      Warn: false,
      Advanced: false,
    },
    CommunityModerate: {
      Permission: GroupPermissions.CommunityModerate,
      Label: 'Moderate community',
      Description: 'Can kick and ban members from the group',
      Priority: 45,
      Warn: false,
      Advanced: false,
    },
    Moderate: {
      Permission: GroupPermissions.Moderate,
      Label: 'Manage group',
      Description: 'Can pin and delete comments, warn, kick and ban members from the group',
      Priority: 50,
      Warn: true,
      Advanced: true,
    },
    Manage: {
      Permission: GroupPermissions.Manage,
      Label: 'Admin',
      Description: 'Can update all settings and moderate the group',
      Priority: 60,
      Warn: true,
      Advanced: true,
    },
  });

export interface KarmaLeaderboardTypeInfo {
  readonly label: string;
  /**
   * Names a single period where label names the kind of board: "Day" beside "Daily".
   */
  readonly periodLabel: string;
  /** Whether a season has several of them, one to choose. */
  readonly hasMultipleValues: boolean;
}

/**
 * The three calendar periods recur within a season and so have multiple values; the three
 * season-long types do not.
 */
export const KarmaLeaderboardTypeDisplay: Readonly<Record<KarmaLeaderboardTypes, KarmaLeaderboardTypeInfo>> =
  Object.freeze({
    [KarmaLeaderboardTypes.Daily]: { label: 'Daily', periodLabel: 'Day', hasMultipleValues: true },
    [KarmaLeaderboardTypes.Weekly]: { label: 'Weekly', periodLabel: 'Week', hasMultipleValues: true },
    [KarmaLeaderboardTypes.Monthly]: { label: 'Monthly', periodLabel: 'Month', hasMultipleValues: true },
    [KarmaLeaderboardTypes.RegularSeason]: {
      label: 'Regular Season',
      periodLabel: 'Regular Season',
      hasMultipleValues: false,
    },
    [KarmaLeaderboardTypes.Postseason]: {
      label: 'Playoffs',
      periodLabel: 'Playoffs',
      hasMultipleValues: false,
    },
    [KarmaLeaderboardTypes.Season]: {
      label: 'Regular Season',
      periodLabel: 'Season',
      hasMultipleValues: false,
    },
  });

/** Gold, silver and bronze. */
export const RankToColor: Table<string> = Object.freeze({
  1: '#ffad1f',
  2: '#C0C0C0',
  3: '#cd7f32',
});

/**
 * Gives several colors one picture, as a record to be spread into the table below. With 'blue' and
 * the colors Blue and DarkBlue it yields the keys "blue" and "darkblue", both with
 * assets/banners/banner_blue.png. If a color were passed in two calls, the later spread would win.
 */
function bannerFor(picture: string, ...colors: ThemeColors[]) {
  // The picture name goes into the path unchecked, so it has to match a banner file. It need not
  // match the color: the pink shades use 'red'.
  return Object.fromEntries(colors.map((color) => [color, `assets/banners/banner_${picture}.png`]));
}

/** The banner of a profile whose user has not uploaded one. */
export const ThemeColorBanners: Table<string, ThemeColors> = Object.freeze({
  ...bannerFor('blue', ThemeColors.Blue, ThemeColors.DarkBlue, ThemeColors.LightBlue, ThemeColors.BrightBlue),
  ...bannerFor(
    'green',
    ThemeColors.Green,
    ThemeColors.DarkGreen,
    ThemeColors.LightGreen,
    ThemeColors.BrightGreen,
  ),
  ...bannerFor(
    'yellow',
    ThemeColors.Yellow,
    ThemeColors.DarkYellow,
    ThemeColors.LightYellow,
    ThemeColors.BrightYellow,
  ),
  ...bannerFor('red', ThemeColors.Red, ThemeColors.DarkRed, ThemeColors.LightRed, ThemeColors.BrightRed),
  ...bannerFor('red', ThemeColors.Pink, ThemeColors.DarkPink, ThemeColors.LightPink, ThemeColors.BrightPink),
  ...bannerFor(
    'purple',
    ThemeColors.Purple,
    ThemeColors.DarkPurple,
    ThemeColors.LightPurple,
    ThemeColors.BrightPurple,
  ),
  ...bannerFor(
    'orange',
    ThemeColors.Orange,
    ThemeColors.DarkOrange,
    ThemeColors.LightOrange,
    ThemeColors.BrightOrange,
  ),
});

/** The account under which the service itself writes. */
export const KivoBotUser = Object.freeze({
  id: process.env.EXPO_PUBLIC_BOT_USER_ID ?? 'kivobot1',
  userName: 'kivo',
});
