/*
 * Supplies the wording of the account screens: the sign-in steps, the empty lists, and the labels
 * of visibility and privacy settings. The tables keyed by an enum are typed as full records, so a
 * new member of that enum does not compile until it has a label here. `DisplayConstants` spreads
 * these exports last, so a name that an earlier module also exports would take its value from
 * here.
 */
import { UserPrivacySettingTypes, VisibilityTypes } from './SharedConstants';

/**
 * `ForgotPassword` and `ChangePassword` carry the same three keys, so code that reads one can read
 * the other; keep them alike.
 */
export const AuthFlowDisplay = Object.freeze({
  UserName: {
    Header: 'Create Username',
    Description: 'Pick a username and a color for your account. You can always change them later.',
  },
  Password: {
    Header: 'Create a Password',
    Description: 'You can use this password to log in from other devices.',
  },
  Login: {
    Header: 'Login',
  },
  ForgotPassword: {
    Header: 'Trouble logging in?',
    UserNameEmailDescription:
      "Enter your username or email and we'll send you a code to get back into your account.",
    PhoneNumberDescription:
      "Enter your phone number and we'll send you a code to get back into your account.",
  },
  ChangePassword: {
    Header: 'Change password',
    UserNameEmailDescription:
      "Enter your username or email and we'll send you a code to change your password.",
    PhoneNumberDescription: "Enter your phone number and we'll send you a code to change your password.",
  },
});

export const EmptyPhrases: readonly string[] = Object.freeze(['Nothing to see here... yet']);
export const EmptyEncouragingPhrases: readonly string[] = Object.freeze(['Get started above']);

/** Who may do something. */
export const VisibilityTypeDisplay: Readonly<Record<VisibilityTypes, string>> = Object.freeze({
  [VisibilityTypes.All]: 'Everyone',
  [VisibilityTypes.Following]: 'People you follow',
  [VisibilityTypes.Friends]: 'Friends',
  [VisibilityTypes.None]: 'No one',
});

/**
 * Two keys are easily swapped: `ReplyAllowedVisibility` is labelled as privacy, while
 * `ReplyVisibility` is labelled as notifications.
 */
export const UserPrivacySettingTypeDisplay: Readonly<Record<UserPrivacySettingTypes, string>> = Object.freeze(
  {
    [UserPrivacySettingTypes.ReplyAllowedVisibility]: 'Reply privacy',
    [UserPrivacySettingTypes.MessageVisibility]: 'Message privacy',
    [UserPrivacySettingTypes.FriendVisibility]: 'Friend privacy',
    [UserPrivacySettingTypes.StatsVisibility]: 'Stats privacy',
    [UserPrivacySettingTypes.ConnectionVisibility]: 'Connection privacy',
    [UserPrivacySettingTypes.FeedVisibility]: 'Feed privacy',
    [UserPrivacySettingTypes.MentionVisibility]: 'Mention notifications',
    [UserPrivacySettingTypes.ReplyVisibility]: 'Reply notifications',
    [UserPrivacySettingTypes.TradeNotiVisibility]: 'Trade notifications',
    [UserPrivacySettingTypes.OfferNotiVisibility]: 'Offer notifications',
  },
);
