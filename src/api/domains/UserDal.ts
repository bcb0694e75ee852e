/*
 * Turns questions and commands about users into HTTP requests through the `Get`, `Post`, `Put` and
 * `Delete` it inherits, and narrows many of the answers to named fields with `pick`. The calls
 * that can end in a signed-in account (`Login`, `CompleteSignup` and `ForgotPasswordComplete`)
 * pass their answer through `keepAuth`, which stores the new user id, token and device id for
 * later requests. Some jobs take several calls in order: one call starts the job, and a later one
 * sends the code that finishes it. The only state declared here is `PasswordChange`, which is set
 * while a password reset is running. A failed request is left to reach the caller unless a method
 * catches it or hands it to `succeeded` or `mayFail`.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type {
  BadgeCategory,
  BadgeInfo,
  BrawlTrophyRecord,
  DraftStatsRecord,
  GameViewsActiveInfo,
  KarmaEventRecord,
  KarmaStats,
  LeaderboardPage,
  LeaderboardTrophyRecord,
  PlayerTrophyCounts,
  PlayerTrophyRecord,
  RankedDayRecord,
  RankedUsersPage,
  SeasonPollWins,
  TeamPollRecord,
  TeamViewsRecord,
  WinLossRecord,
} from '@/api/records/achievements';
import type {
  AlbumRecord,
  FeaturedCardPriority,
  FeaturedCardRecord,
  FeaturedCardRow,
} from '@/api/records/albums';
import type {
  Id,
  MenuOptionRecord,
  PriorityRecord,
  RefusableAnswer,
  SuccessAnswer,
} from '@/api/records/common';
import type { VideoSource } from '@/api/records/content';
import type { ContestEntryInfo } from '@/api/records/contests';
import type {
  AccountInfo,
  ActivityConnectionInfo,
  ChecklistRecord,
  ChecklistSummary,
  CredentialAnswer,
  FantasyScoringSetting,
  FavoriteRecord,
  FollowExamples,
  LoginAnswer,
  MemeEmojiRecord,
  MentionedUser,
  NewCredential,
  OnboardingInfo,
  PrivacySettings,
  ReferralDashboard,
  SignInAnswer,
  SignupAnswer,
  SkinMap,
  SkinPriority,
  SkinRecord,
  SocialLinks,
  ThemeInfo,
  UserFeedItem,
  UserNameChangeInfo,
  UserRecord,
  UserWithSkins,
} from '@/api/records/users';
import { mayFail } from '@/api/tools/mayFail';
import { pick } from '@/api/tools/pick';
import { succeeded } from '@/api/tools/succeeded';
import {
  type ActivityEntities,
  MentionTypes,
  type SportTypes,
  type ThemeColors,
  type TwoFactorTypes,
  type UserAuthTypes,
  type UserProfileSectionTypes,
} from '@/constants/SharedConstants';

/**
 * Null is a value of its own, the main profile rather than one of the user's skins, as
 * `SetActiveProfileSkin` shows.
 */
type SkinId = Id | null;

/**
 * What a caller may pass to `UpdateProfile`. Everything except `userId` goes into the request
 * body, so a field added here is sent to the server as well.
 */
interface ProfileChanges extends Pick<SocialLinks, 'instagram' | 'tiktok' | 'youtube' | 'twitter'> {
  /**
   * Accepted from callers but taken out before the request is built.
   */
  userId?: Id;
  name?: string;
  skinId?: SkinId;
}

/**
 * Applied on the client, after the server's answer has arrived, so it limits what is shown and not
 * what is fetched.
 */
const MaxMentionSuggestions = 20;

/**
 * Shapes a user for a list of mentions. The spread comes first, so `key` and `mentionType` win
 * over fields of the same name on the user. The key is built from `userName`, not from the id: for
 * the user name "sam" it is the value of `MentionTypes.User` followed by "_sam".
 */
const withMention = <User extends UserRecord>(user: User): User & MentionedUser => ({
  ...user,
  key: `${MentionTypes.User}_${user.userName}`,
  mentionType: MentionTypes.User,
});

/** No sport stands for all of them. */
interface UserSport {
  userId: Id;
  sport?: SportTypes | null;
}

/** Everything about users and the signed-in account. */
export class UserDal extends DalBase {
  // Signing up, in and out, and what secures an account

  /** A password change that is under way: the server may have ended the old token before the new one is here. */
  PasswordChange: Promise<void> | null = null;

  /** The account's next requests carry its token already, before the app as a whole has switched to it. */
  private keepAuth<Answer extends SignInAnswer>(answer: Answer): Answer {
    // A refused sign-in must leave the stored details alone, since such an answer brings no new
    // account to switch to.
    if (answer.success) {
      // Reads `user`, `token` and `deviceId`, so callers have to keep these three, and `success`,
      // in the `pick` that comes before. Dropping one there would leave the next requests without
      // it.
      this.SetAuthInfo({ userId: answer.user.id, token: answer.token, deviceId: answer.deviceId });
    }
    // Hands back the same object, which lets callers wrap their return value in this method.
    return answer;
  }

  /**
   * An arrow function held in a field, like the other public calls here, so it can be passed
   * around as a callback without losing `this`. `activityConnectionInfo` may be null even when the
   * user is there.
   */
  GetMe = async () => {
    const body = await this.Get<{ user: UserRecord; activityConnectionInfo: ActivityConnectionInfo | null }>(
      path`/user`,
    );
    return pick(body, 'user', 'activityConnectionInfo');
  };

  GetAccount = async () =>
    pick(await this.Get<{ accountInfo: AccountInfo }>(path`/useraccount`), 'accountInfo');

  /**
   * Only reads, yet uses POST, so that the list of ids travels in the body rather than in the
   * address.
   */
  GetAccountsUnread = async ({ userIds }: { userIds: string[] }) => {
    const body = await this.Post<{ unreadInfo: { userId: string; isUnread: boolean }[] }>(
      path`/useraccountsunread`,
      { data: { userIds } },
    );
    return pick(body, 'unreadInfo');
  };

  /**
   * The second factor uses this same call: an answer can carry `tfaRequired`, and `tfaAuthCode` is
   * where the code goes, together with the login and password again. This class remembers neither
   * between calls.
   */
  Login = async (args: { login: string; password: string; tfaAuthCode?: string }) => {
    const { login, password, tfaAuthCode } = args;
    const body = await this.Post<LoginAnswer>(path`/login`, { data: { login, password, tfaAuthCode } });
    // `message` and `tfaRequired` are kept so that the caller can tell why `success` is false. In
    // that case `keepAuth` stores nothing.
    return this.keepAuth(pick(body, 'success', 'message', 'tfaRequired', 'user', 'deviceId', 'token'));
  };

  /** The device forgets the account whether or not the server hears of it. */
  LogOut = async (): Promise<SuccessAnswer> => {
    // Any failure becomes `success: false`, so callers need no error handling of their own.
    // Nothing here clears the details that `keepAuth` stored; that is left to the caller.
    try {
      // The `await` matters: without it a rejected request would slip past the `catch` as an
      // unhandled rejection, and the method would report success.
      await this.Put(path`/logout`);
      return { success: true };
    } catch {
      return { success: false };
    }
  };

  /**
   * Gives back the bare flag. Unlike in `LogOut`, a request that throws is not turned into
   * `false`.
   */
  LogOutOtherDevices = async () => (await this.Put<SuccessAnswer>(path`/userlogoutotherdevices`)).success;

  /**
   * The first half of signing up. The picked answer has no token and does not pass through
   * `keepAuth`, so nobody is signed in until `CompleteSignup` succeeds. `exists` and
   * `referralCodeErrorMessage` let the caller stop before that step.
   */
  SignupEmail = async (args: { email: string; userName: string; referralCode?: string }) => {
    const { email, userName, referralCode } = args;
    const body = await this.Post<SignupAnswer>(path`/signup/email`, {
      data: { email, userName, referralCode },
    });
    return pick(body, 'exists', 'user', 'deviceId', 'referralCodeErrorMessage');
  };

  /**
   * Gives the same four fields as `SignupEmail`, so the steps after it need not know which way the
   * user signed up. The country code is sent apart from the number.
   */
  SignupPhoneNumber = async (args: {
    phoneNumber: string;
    userName: string;
    countryCode: string;
    referralCode?: string;
  }) => {
    const { phoneNumber, userName, countryCode, referralCode } = args;
    const body = await this.Post<SignupAnswer>(path`/signup/phone`, {
      data: { phoneNumber, countryCode, userName, referralCode },
    });
    return pick(body, 'exists', 'user', 'deviceId', 'referralCodeErrorMessage');
  };

  /**
   * The second half of signing up: it takes the id of the user being signed up together with the
   * code they received, and sets the password. The user name and referral code are sent again
   * because nothing is kept here from the first half.
   */
  CompleteSignup = async (args: {
    userId: Id;
    authCode: string;
    password: string;
    userName: string;
    themeColor?: ThemeColors | null;
    timezone?: string;
    referralCode?: string;
  }) => {
    const { userId, authCode, password, userName, themeColor, timezone, referralCode } = args;
    const body = await this.Put<SignInAnswer>(path`/signup/complete`, {
      data: { userId, authCode, password, userName, themeColor, timezone, referralCode },
    });
    // From here on requests are made as the new user, provided that `success` is true.
    return this.keepAuth(pick(body, 'success', 'user', 'deviceId', 'token'));
  };

  /**
   * Checks a code without using it to sign in. It serves two flows, which is why both identifiers
   * are optional: `userId` fits a signup, and `authResetChip` fits a password reset.
   */
  VerifyAuthCode = async (args: { userId?: Id; authResetChip?: string; authCode: string }) => {
    const { userId, authResetChip, authCode } = args;
    const body = await this.Post<SuccessAnswer>(path`/signup/verifyauthcode`, {
      data: { userId, authCode, authResetChip },
    });
    return pick(body, 'success');
  };

  /**
   * The entries are typed `unknown`, so callers have to establish their shape before reading them.
   */
  GetPhoneCountryCodes = async () =>
    (await this.Get<{ countryCodes: unknown[] }>(path`/signup/phone/countrycodes`)).countryCodes;

  /**
   * `authResetChip` ties the steps of a reset together: the caller has to hold on to it and pass
   * it to `ForgotPasswordComplete` with the code.
   */
  ForgotPasswordPhoneNumber = async (args: { phoneNumber: string; countryCode: string }) => {
    const { phoneNumber, countryCode } = args;
    const body = await this.Post<{ success: boolean; authResetChip: string }>(
      path`/forgotpassword/phonenumber`,
      { data: { phoneNumber, countryCode } },
    );
    return pick(body, 'success', 'authResetChip');
  };

  /**
   * Here the caller gives a login and not a phone number, so the answer also says through
   * `resetType` and `resetDisplay` which way the reset goes and what to show for it.
   */
  ForgotPasswordUserNameEmail = async ({ login }: { login: string }) => {
    const body = await this.Post<{
      success: boolean;
      authResetChip: string;
      resetType: UserAuthTypes;
      resetDisplay: string;
    }>(path`/forgotpassword/usernameemail`, { data: { login } });
    return pick(body, 'success', 'authResetChip', 'resetType', 'resetDisplay');
  };

  /**
   * Sets the new password and signs the user in with the answer. There is no `await` in the body,
   * so `PasswordChange` is already set when the caller gets its promise back, and no other code
   * can run in between and miss it.
   */
  ForgotPasswordComplete = async (args: { password: string; authResetChip: string; authCode: string }) => {
    const { password, authResetChip, authCode } = args;
    // Storing the new token is part of this promise. Whoever waits for it, or for
    // `PasswordChange`, which is built on it, therefore continues only after `keepAuth` has run.
    const answer = this.Put<SignInAnswer>(path`/forgotpassword/complete`, {
      data: { authCode, password, authResetChip },
    }).then((body) => this.keepAuth(pick(body, 'success', 'user', 'deviceId', 'token')));
    const end = () => {
      this.PasswordChange = null;
    };
    // The same handler serves success and failure, so `PasswordChange` resolves either way and is
    // null again by then. Code that waits for it never has to handle the reset's error.
    this.PasswordChange = answer.then(end, end);
    // This is the promise that still carries the error, so a failed reset reaches the caller here
    // and not through `PasswordChange`.
    return answer;
  };

  /**
   * The flag tells the server whether an existing account is renaming itself or a new one is
   * choosing a name. Left out, it is sent as `false`.
   */
  GetUserNameAvailability = async (args: { userName: string; isChangingUserName?: boolean }) => {
    const { userName, isChangingUserName = false } = args;
    const body = await this.Post<{ available: boolean }>(path`/signup/verifyusername`, {
      data: { userName, isChangingUserName },
    });
    return pick(body, 'available');
  };

  GetUserNameChangeInfo = async () =>
    pick(await this.Get<{ info: UserNameChangeInfo }>(path`/user/changeusernameinfo`), 'info');

  /**
   * A refusal comes back as `success: false` with a `message` to show, not as a thrown error.
   */
  ChangeUserName = async ({ userName }: { userName: string }) => {
    const body = await this.Post<RefusableAnswer>(path`/user/changeusername`, { data: { userName } });
    return pick(body, 'success', 'message');
  };

  /** Whether a taken name belongs to an account that nobody uses any more. */
  GetIsUserNameInactive = async ({ userName }: { userName: string }) => {
    const body = await this.Get<RefusableAnswer>(path`/usernameinactive`, { params: { userName } });
    return pick(body, 'success', 'message');
  };

  /**
   * The counterpart of `ChangeUserName` for a name that `GetIsUserNameInactive` has reported on.
   * Both give the same answer shape, so a caller can treat their results alike.
   */
  ChangeUserNameInactive = async ({ userName }: { userName: string }) => {
    const body = await this.Post<RefusableAnswer>(path`/changeusernameinactive`, { data: { userName } });
    return pick(body, 'success', 'message');
  };

  /**
   * Sends the credential object as the whole body, so each of its fields reaches the server.
   * `confirmCredential` and `validateCredential` in the answer guide the steps that follow.
   */
  InitializeManageAuth = async (credential: NewCredential) => {
    const body = await this.Post<CredentialAnswer>(path`/initializemanageauth`, { data: credential });
    return pick(body, 'success', 'message', 'confirmCredential', 'validateCredential');
  };

  /**
   * `type` goes along with both codes, so the caller has to remember which kind of credential it
   * is confirming.
   */
  VerifyCredential = async (args: { code: string; manageAuthCode: string; type: UserAuthTypes }) => {
    const { code, manageAuthCode, type } = args;
    const body = await this.Put<RefusableAnswer>(path`/verifymanageauthcredential`, {
      params: { code, manageAuthCode, type },
    });
    return pick(body, 'success', 'message');
  };

  /** No type switches the second factor off. */
  ManageTwoFactorAuthentication = async ({ tfaType }: { tfaType?: TwoFactorTypes | null }) => {
    // POST opens the change, and the PUT to this same address in `UpdateTwoFactorAuthentication`
    // completes it with a code. The answer sits one level down, under `info`, unlike that of
    // `InitializeManageAuth`.
    const body = await this.Post<{ info: CredentialAnswer }>(path`/twofactorauthentication`, {
      data: { tfaType },
    });
    return pick(body, 'info');
  };

  /**
   * Needs the same `tfaType` that was given to `ManageTwoFactorAuthentication`, because the choice
   * is not kept here between the two calls.
   */
  UpdateTwoFactorAuthentication = async (args: { tfaAuthCode: string; tfaType?: TwoFactorTypes | null }) => {
    const { tfaAuthCode, tfaType } = args;
    const body = await this.Put<RefusableAnswer>(path`/twofactorauthentication`, {
      data: { tfaAuthCode, tfaType },
    });
    return pick(body, 'success', 'message');
  };

  /**
   * Comes before `SendDeleteAccountRequest`, which needs the code that this call asks for.
   */
  SendDeletionAuthCode = async () => (await this.Post<SuccessAnswer>(path`/userdeletionauthcode`)).success;

  /**
   * Asks for the password as well as the code. The stored sign-in details are not touched, so
   * after `true` the caller still has to sign the account out of the app.
   */
  SendDeleteAccountRequest = async (args: { password: string; deletionAuthCode: string }) => {
    const { password, deletionAuthCode } = args;
    const body = await this.Put<SuccessAnswer>(path`/userdeleteaccount`, {
      data: { password, deletionAuthCode },
    });
    return body.success;
  };

  // Profiles and their skins, albums and featured cards

  /** `userId` finds a user who was mentioned under a name since changed. */
  GetUser = async ({ userName, userId }: { userName: string; userId?: Id }) => {
    // The name forms the address, while the id travels beside it as `mentionUserId`, so a user
    // name is needed even when the id is known.
    const body = await this.Get<UserWithSkins>(path`/user/${userName}`, {
      params: { mentionUserId: userId },
    });
    return pick(body, 'user', 'skins');
  };

  /**
   * The rest pattern keeps `userId` out of the body, and the address names no user either: the
   * change applies to the signed-in account. Only the fields that the caller passed are in
   * `changes`, so the others are not mentioned to the server.
   */
  UpdateProfile = async ({ userId, ...changes }: ProfileChanges) =>
    pick(await this.Put<UserWithSkins>(path`/user/profile`, { data: changes }), 'user', 'skins');

  /**
   * `userId` is accepted but not read, as the address stands for the signed-in account. `skinId`
   * says which profile the text belongs to.
   */
  UpdateBio = async ({ text, skinId }: { userId?: Id; text: string; skinId?: SkinId }) => {
    const body = await this.Put<SuccessAnswer & UserWithSkins>(path`/user/bio`, { data: { text, skinId } });
    return pick(body, 'success', 'user', 'skins');
  };

  /**
   * Works like `UpdateBio`: `userId` is not read, and the answer brings the user and the skins
   * after the change. `emojiId` may be null but may not be left out.
   */
  UpdateTopProfileEmoji = async (args: { userId?: Id; emojiId: string | null; skinId?: SkinId }) => {
    const { emojiId, skinId } = args;
    const body = await this.Put<SuccessAnswer & UserWithSkins>(path`/user/topprofileemoji`, {
      data: { emojiId, skinId },
    });
    return pick(body, 'success', 'user', 'skins');
  };

  RemoveExtraBannerKey = async (args: { bannerKey: string; skinId?: SkinId }) => {
    // The default replaces only `undefined`, so the body always has a `skinId`, with null for the
    // main profile. Most other calls pass a missing one on as it is.
    const { bannerKey, skinId = null } = args;
    const body = await this.Delete<Required<Pick<UserRecord, 'extraBannerKeys'>>>(path`/user/banner`, {
      data: { bannerKey, skinId },
    });
    return pick(body, 'extraBannerKeys');
  };

  /**
   * The sections carry no numbers, so their position in the array is the priority. Send the list
   * in the order wanted.
   */
  UpdateUserProfileSectionPriority = async (args: { profileSectionPriority: UserProfileSectionTypes[] }) => {
    const { profileSectionPriority } = args;
    const body = await this.Put<SuccessAnswer>(path`/userprofilesectionpriority`, {
      data: { profileSectionPriority },
    });
    return pick(body, 'success');
  };

  GetProfileSkins = async ({ userId }: { userId: Id }) =>
    pick(await this.Get<{ skins: SkinMap }>(path`/user/${userId}/skins`), 'skins');

  /**
   * Returns only the new skin. Reordering, deleting and activating return the whole map instead,
   * so after this call the caller has to add the skin to the map it holds.
   */
  CreateSkin = async () => pick(await this.Post<{ skin: SkinRecord }>(path`/user/skin`), 'skin');

  ReorderProfileSkins = async ({ skinPriorities }: { skinPriorities: SkinPriority[] }) => {
    const body = await this.Put<{ skins: SkinMap }>(path`/user/skin/reorder`, { data: { skinPriorities } });
    return pick(body, 'skins');
  };

  /**
   * The answer holds the skins that remain, ready to replace the caller's map.
   */
  DeleteProfileSkin = async ({ skinId }: { skinId: Id }) =>
    pick(await this.Delete<{ skins: SkinMap }>(path`/user/skin/${skinId}`), 'skins');

  /** No skin makes visitors see the main profile first. */
  SetActiveProfileSkin = async ({ skinId }: { skinId: SkinId }) => {
    const body = await this.Put<{ skins: SkinMap }>(path`/user/skin/setactive`, { data: { skinId } });
    return pick(body, 'skins');
  };

  /**
   * `skinId` narrows the albums to one profile of the user. It is passed on as given, so null and
   * a missing value are not made equal here.
   */
  GetAlbums = async ({ userId, skinId }: { userId: Id; skinId?: SkinId }) => {
    const body = await this.Get<{ albums: AlbumRecord[] }>(path`/user/${userId}/albums`, {
      params: { skinId },
    });
    return pick(body, 'albums');
  };

  UpdateAlbumPriority = async (args: { userId: Id; albumPriority: PriorityRecord[] }) => {
    const { userId, albumPriority } = args;
    // The pending request goes straight to `succeeded`, without an `await`, and the outcome is
    // taken from there. Awaiting it first would let an error escape before `succeeded` could see
    // it.
    return succeeded(this.Put(path`/user/${userId}/albumpriority`, { data: { albumPriority } }));
  };

  /**
   * Orders the contents of one album, where `UpdateAlbumPriority` orders the albums themselves.
   * Both ids are part of the address.
   */
  UpdateAlbumContentPriority = async (args: {
    userId: Id;
    albumId: Id;
    albumContentPriority: PriorityRecord[];
  }) => {
    const { userId, albumId, albumContentPriority } = args;
    return succeeded(
      this.Put(path`/user/${userId}/album/${albumId}/albumcontentpriority`, {
        data: { albumContentPriority },
      }),
    );
  };

  /**
   * `rowLimit` comes from the server with the rows, so callers should compare against it rather
   * than hold a number of their own.
   */
  GetFeaturedCardRows = async ({ userId, skinId }: { userId: Id; skinId?: SkinId }) => {
    const body = await this.Get<{ rows: FeaturedCardRow[]; rowLimit: number }>(
      path`/userfeaturedcardrows/${userId}`,
      { params: { skinId } },
    );
    return pick(body, 'rows', 'rowLimit');
  };

  /**
   * Names no row number: the server places the new row, and the caller takes its place from the
   * returned `rows`.
   */
  AddFeaturedCardRow = async ({ skinId }: { skinId?: SkinId }) => {
    const body = await this.Post<SuccessAnswer & { rows: FeaturedCardRow[] }>(path`/userfeaturedcardrows`, {
      data: { skinId },
    });
    return pick(body, 'success', 'rows');
  };

  /**
   * Uses the returned `rows` in place of the old list, since row numbers held from before the
   * removal may no longer fit.
   */
  RemoveFeaturedCardRow = async ({ row, skinId }: { row: number; skinId?: SkinId }) => {
    const body = await this.Delete<SuccessAnswer & { rows: FeaturedCardRow[] }>(path`/userfeaturedcardrows`, {
      data: { row, skinId },
    });
    return pick(body, 'success', 'rows');
  };

  UpdateFeaturedCardRow = async (args: { row: number; text: string; skinId?: SkinId }) => {
    const { row, text, skinId } = args;
    // The text goes out as `headerText`. The answer is ignored, so failure shows only as a
    // rejected request.
    await this.Put(path`/userfeaturedcardrows`, { data: { row, headerText: text, skinId } });
    // Reached only when the request went through, which is why `success` is fixed. `text` is the
    // caller's own input handed back, not a value read from the server.
    return { success: true, text };
  };

  /**
   * Takes complete row records, not pairs of id and priority as the album calls do.
   */
  UpdateFeaturedCardRowPriority = async ({ rows }: { rows: FeaturedCardRow[] }) => {
    return succeeded(this.Post(path`/userfeaturedcardrows/reorder`, { data: { rows } }));
  };

  GetFeaturedCards = async (args: {
    userId: Id;
    sport?: SportTypes | null;
    row?: number;
    skinId?: SkinId;
    /** The server alone decides how many cards a row holds. */
    limit?: number;
  }) => {
    const { userId, sport, row, skinId } = args;
    const body = await this.Get<{ cards: FeaturedCardRecord[]; cardLimit: number }>(
      path`/userfeaturedcards/${userId}`,
      { params: { sport, row, skinId } },
    );
    return pick(body, 'cards', 'cardLimit');
  };

  /**
   * Shares its address with `AddFeaturedCard` and `RemoveFeaturedCard`; the verb alone tells them
   * apart: PUT reorders, POST adds and DELETE removes.
   */
  UpdateFeaturedCardPriority = async (args: { cardPriority: FeaturedCardPriority[]; skinId?: SkinId }) => {
    const { cardPriority, skinId } = args;
    return succeeded(this.Put(path`/userfeaturedcards`, { data: { cardPriority, skinId } }));
  };

  /**
   * A card is named by `cardId` and `entityType` together, so an id without its type is not
   * enough.
   */
  AddFeaturedCard = async (args: {
    cardId: Id;
    entityType: ActivityEntities;
    row: number;
    skinId?: SkinId;
  }) => {
    const { cardId, entityType, row, skinId } = args;
    return succeeded(this.Post(path`/userfeaturedcards`, { data: { cardId, entityType, row, skinId } }));
  };

  /**
   * No row is needed, in contrast to adding: the id, the type and the profile are what the server
   * gets to find the card.
   */
  RemoveFeaturedCard = async (args: { cardId: Id; entityType: ActivityEntities; skinId?: SkinId }) => {
    const { cardId, entityType, skinId } = args;
    return succeeded(this.Delete(path`/userfeaturedcards`, { data: { cardId, entityType, skinId } }));
  };

  // Finding, following and keeping away from others, and what a user has been doing

  Search = async ({ query, type }: { query: string; type?: string }) => {
    const { users } = await this.Get<{ users: UserRecord[] }>(path`/users/search`, {
      params: { query, type },
    });
    // Each result gets a mention key, so the list can feed the same components as
    // `SearchMentions`. The users keep their own `name` here, and the list is not cut.
    return users.map(withMention);
  };

  SearchMentions = async ({ query }: { query: string }) => {
    const { users } = await this.Get<{ users: UserRecord[] }>(path`/users/searchmentions`, {
      params: { query },
    });
    // The cut comes before the mapping, so 35 answers give the first 20 and 8 give all 8, in the
    // server's order. `name` is overwritten with the user name, so a suggestion shows the name
    // that its key is built from.
    return users.slice(0, MaxMentionSuggestions).map((user) => withMention({ ...user, name: user.userName }));
  };

  GetUserFollowing = async (args: {
    userId: Id;
    sport?: SportTypes | null;
    skinId?: Id | null;
    limit?: number;
  }) => {
    const { userId, sport, skinId, limit } = args;
    const body = await this.Get<{ following: FavoriteRecord[] }>(path`/user/${userId}/following`, {
      params: { sport, limit, skinId },
    });
    return pick(body, 'following');
  };

  /**
   * Each entry is a whole favorite with its number added, so the order is read from `priority` and
   * callers have to set it before the call.
   */
  UpdateFollowingPriority = async (args: {
    userId: Id;
    sport?: SportTypes | null;
    skinId?: Id | null;
    followingPriority: (FavoriteRecord & { priority: number })[];
  }) => {
    const { userId, sport, skinId, followingPriority } = args;
    const body = await this.Put<SuccessAnswer>(path`/user/${userId}/following`, {
      data: { sport, skinId, followingPriority },
    });
    return pick(body, 'success');
  };

  /**
   * `canSearchTeams` comes with the examples, so the caller knows for this sport whether to offer
   * a team search.
   */
  GetExampleFollowEntities = async ({ sport }: { sport: SportTypes }) => {
    const body = await this.Get<FollowExamples>(path`/user/follow/examples`, { params: { sport } });
    return pick(body, 'players', 'teams', 'tags', 'canSearchTeams');
  };

  /**
   * `before` is the id from which to read further back; without it the feed starts at its top.
   * Returns the bare array, while the karma feeds wrap theirs in `items`.
   */
  GetFeed = async ({ userId, before }: { userId: Id; before?: Id | null }) => {
    const { items } = await this.Get<{ items: UserFeedItem[] }>(path`/user/${userId}/feed`, {
      params: { before },
    });
    return items;
  };

  GetKarmaFeed = async ({ userId, before }: { userId?: Id; before?: Id | null }) => {
    const body = await this.Get<{ items: KarmaEventRecord[]; stats: KarmaStats }>(
      path`/user/${userId}/karmafeed`,
      { params: { before } },
    );
    return pick(body, 'items', 'stats');
  };

  /**
   * Has no `stats`, unlike `GetKarmaFeed`, so code shared by the two must not count on them.
   */
  GetCommentKarmaFeed = async ({ userId, before }: { userId: Id; before?: Id | null }) => {
    const body = await this.Get<{ items: KarmaEventRecord[] }>(path`/user/${userId}/commentkarmafeed`, {
      params: { before },
    });
    return pick(body, 'items');
  };

  /**
   * `before` is a number here, not an id as in the feeds, so the two kinds of paging value cannot
   * be swapped.
   */
  GetKarmaRanks = async (args: { type: string; before?: number | null; day?: string | null }) => {
    const { type, before, day } = args;
    const body = await this.Get<RankedUsersPage>(path`/userkarmaranks/${type}`, { params: { before, day } });
    return pick(body, 'users', 'userRank', 'userAmount', 'description');
  };

  /**
   * The paging value has two parts, a rank and an id. Take both from the same place in the list
   * when asking for more.
   */
  GetSupporters = async (args: { type: string; beforeRank?: number | null; beforeId?: Id | null }) => {
    const { type, beforeRank, beforeId } = args;
    const body = await this.Get<{ users: UserRecord[]; overallRank: number | null; description: string }>(
      path`/usersupporters/${type}`,
      { params: { beforeRank, beforeId } },
    );
    return pick(body, 'users', 'overallRank', 'description');
  };

  GetBlockedUsers = async () => pick(await this.Get<{ users: UserRecord[] }>(path`/blockedusers`), 'users');

  /**
   * The body is typed `unknown`, as for the other three calls that block or mute, so the only sign
   * of success is that the promise resolves. The updated list has to be read again with
   * `GetBlockedUsers`.
   */
  BlockUser = async ({ userId }: { userId: Id }) => this.Put<unknown>(path`/user/${userId}/block`);

  UnblockUser = async ({ userId }: { userId: Id }) => this.Put<unknown>(path`/user/${userId}/unblock`);

  GetMutedUsers = async () => pick(await this.Get<{ users: UserRecord[] }>(path`/mutedusers`), 'users');

  MuteUser = async ({ userId }: { userId: Id }) => this.Put<unknown>(path`/user/${userId}/mute`);

  UnmuteUser = async ({ userId }: { userId: Id }) => this.Put<unknown>(path`/user/${userId}/unmute`);

  ReportUser = async (args: {
    userId: Id;
    text?: string;
    groupId?: Id | null;
    commentId?: Id | null;
    commentEntityType?: ActivityEntities | null;
    commentEntityId?: Id | null;
    messageId?: Id | null;
  }) => {
    const { userId, text, groupId, commentId, commentEntityType, commentEntityId, messageId } = args;
    // The caller's `text` is sent as `reason`. The other fields say where the trouble occurred, in
    // a comment, a group or a message, and may all be missing when the report concerns the user as
    // a whole.
    const body = await this.Post<SuccessAnswer>(path`/user/${userId}/report`, {
      data: { reason: text, commentId, groupId, commentEntityType, commentEntityId, messageId },
    });
    return pick(body, 'success');
  };

  GetBanStrikeInfo = async () =>
    this.Get<{ header: string; description: string; options: MenuOptionRecord[] }>(path`/userbanstrikeinfo`);

  /**
   * Returns the answer as it came, while `BanUser` narrows the same type to `success` and
   * `message`.
   */
  BanStrikeUser = async (args: {
    userId: Id;
    strikeType: string;
    commentId?: Id | null;
    commentEntityType?: ActivityEntities | null;
  }) => {
    const { userId, strikeType, commentId, commentEntityType } = args;
    return this.Put<RefusableAnswer>(path`/user/${userId}/banstrike`, {
      data: { strikeType, commentId, commentEntityType },
    });
  };

  BanUser = async ({ userId }: { userId: Id }) =>
    pick(await this.Put<RefusableAnswer>(path`/user/${userId}/ban`), 'success', 'message');

  /**
   * The request does not say which state is wanted, so sending it again is not harmless
   * repetition. Read `isShadowBanned` from the answer instead of assuming the result.
   */
  ToggleShadowBanUser = async ({ userId }: { userId: Id }) => {
    const body = await this.Put<{ isShadowBanned: boolean; success: boolean }>(
      path`/user/${userId}/shadowban`,
    );
    return pick(body, 'isShadowBanned', 'success');
  };

  // Trophies, badges and the records that users set

  GetBrawlTrophies = async ({ userId, sport, limit }: UserSport & { limit?: number }) => {
    const body = await this.Get<{ trophies: BrawlTrophyRecord[]; count: number }>(
      path`/userbrawltrophies/${userId}`,
      { params: { sport, limit } },
    );
    // `count` is separate from the list, which `limit` can shorten, so do not use the list's
    // length as the total.
    return pick(body, 'trophies', 'count');
  };

  GetAllBrawlTrophies = async ({ userId, sport }: UserSport) => {
    const body = await this.Get<{
      trophies: BrawlTrophyRecord[];
      top10: BrawlTrophyRecord[];
      count: number;
    }>(path`/userallbrawltrophies/${userId}`, { params: { sport } });
    return pick(body, 'trophies', 'top10', 'count');
  };

  /**
   * The three trophy calls of this kind take `priority` alike but send it under different names;
   * this one uses `brawlTrophyPriority`.
   */
  UpdateBrawlTrophyPriority = async (args: { sport?: SportTypes | null; priority: PriorityRecord[] }) => {
    const { sport, priority } = args;
    const body = await this.Put<SuccessAnswer>(path`/user/brawltrophies`, {
      data: { sport, brawlTrophyPriority: priority },
    });
    return pick(body, 'success');
  };

  GetAllLeaderboardTrophies = async ({ userId, sport }: UserSport) => {
    const body = await this.Get<{ trophies: LeaderboardTrophyRecord[] }>(
      path`/user/${userId}/leaderboardtrophies/${sport}`,
    );
    return pick(body, 'trophies');
  };

  UpdateLeaderboardTrophyPriority = async (args: {
    sport?: SportTypes | null;
    priority: PriorityRecord[];
  }) => {
    const { sport, priority } = args;
    const body = await this.Put<SuccessAnswer>(path`/user/leaderboardtrophies`, {
      data: { sport, leaderboardTrophyPriority: priority },
    });
    return pick(body, 'success');
  };

  GetAllPlayerTrophies = async (
    args: UserSport & {
      start?: number;
      view?: string;
      playerId?: Id | null;
      /**
       * Passed on without conversion, whether it is a ready-made string or a list of numbers.
       */
      hiddenRanks?: string | number[];
      limit?: number;
    },
  ) => {
    const { userId, sport, start, view, playerId, hiddenRanks, limit } = args;
    const body = await this.Get<{
      trophies: PlayerTrophyRecord[];
      counts: PlayerTrophyCounts;
      totalCount: number;
    }>(path`/user/${userId}/playertrophies/${sport}/batched`, {
      params: { view, limit, hiddenRanks, start, playerId },
    });
    // `counts` and `totalCount` accompany each batch, so progress through the list can be judged
    // without loading all of it.
    return pick(body, 'trophies', 'counts', 'totalCount');
  };

  UpdatePlayerTrophyPriority = async (args: { sport?: SportTypes | null; priority: unknown[] }) => {
    const { sport, priority } = args;
    const body = await this.Put<SuccessAnswer>(path`/user/playertrophies`, {
      data: { sport, playerTrophyPriority: priority },
    });
    return pick(body, 'success');
  };

  GetBadges = async ({ userId }: { userId: Id }) =>
    (await this.Get<{ badges: BadgeCategory[] }>(path`/user/${userId}/badges`)).badges;

  /**
   * The body is the badge itself, with no wrapper from the server, so `badgeInfo` is added here.
   * In `GetBadges` it is the other way round: a wrapper is taken off.
   */
  GetBadge = async ({ badgeId }: { badgeId: Id }) => ({
    badgeInfo: await this.Get<BadgeInfo>(path`/user/badge/${badgeId}`),
  });

  UpdateBadgePriority = async ({ badgePriority }: { badgePriority: PriorityRecord[] }) => {
    const body = await this.Put<SuccessAnswer>(path`/userbadgepriorities`, { data: { badgePriority } });
    return body.success;
  };

  GetGameViewsActiveInfo = async ({ userId, sport }: UserSport) => {
    const body = await this.Get<{ viewsActiveInfo: GameViewsActiveInfo }>(
      path`/user/${userId}/gameviewsactiveinfo`,
      { params: { sport } },
    );
    return pick(body, 'viewsActiveInfo');
  };

  GetGameViews = async ({ userId, sport }: UserSport) => {
    const body = await this.Get<{ gameViews: TeamViewsRecord[]; overallGameViews: number }>(
      path`/user/${userId}/gameviews`,
      { params: { sport } },
    );
    return pick(body, 'gameViews', 'overallGameViews');
  };

  GetGameViewLeaderboard = async (args: { sport?: SportTypes | null; before?: number | null }) => {
    const { sport, before } = args;
    const body = await this.Get<LeaderboardPage>(path`/gameviewleaderboard`, { params: { sport, before } });
    return pick(body, 'users', 'info');
  };

  /**
   * `overallRecord` can be null while `overallWins` is still a number, so check the record before
   * reading from it.
   */
  GetPollRecords = async ({ userId, sport }: UserSport) => {
    const body = await this.Get<{
      pollRecords: TeamPollRecord[];
      overallRecord: WinLossRecord | null;
      overallWins: number;
      allPollWinRecords: SeasonPollWins[];
    }>(path`/user/${userId}/pollrecords`, { params: { sport } });
    return pick(body, 'pollRecords', 'overallRecord', 'overallWins', 'allPollWinRecords');
  };

  GetPollLeaderboard = async (args: { sport?: SportTypes | null; before?: number | null }) => {
    const { sport, before } = args;
    const body = await this.Get<LeaderboardPage>(path`/pollleaderboard`, { params: { sport, before } });
    return pick(body, 'users', 'info');
  };

  /**
   * Passes the whole page through, where the game view and poll leaderboards keep only `users` and
   * `info`.
   */
  GetUpvoteLeaderboard = async ({ before }: { before?: number | null }) =>
    this.Get<LeaderboardPage>(path`/upvoteleaderboard`, { params: { before } });

  /**
   * Pages forward with `start`, unlike the calls that take a `before`. `sortOptions` in the answer
   * offers the choices for `sort`.
   */
  GetUserRankedDays = async (args: { userId: Id; start?: number; sort?: string }) => {
    const { userId, start, sort } = args;
    const body = await this.Get<{
      days: RankedDayRecord[];
      description: string;
      instructions: string;
      sortOptions: MenuOptionRecord[];
    }>(path`/rankeddays/${userId}`, { params: { start, sort } });
    return pick(body, 'days', 'description', 'instructions', 'sortOptions');
  };

  GetUserRankedDaysLeaderboard = async ({ before }: { before?: number | null }) =>
    this.Get<LeaderboardPage>(path`/getuserrankeddaysleaderboard`, { params: { before } });

  GetSportBrawlUserStats = async ({ userId }: { userId: Id }) => {
    const body = await this.Get<{ stats: DraftStatsRecord[]; maxInitRows: number }>(
      path`/sportbrawluserstats/${userId}`,
    );
    return pick(body, 'stats', 'maxInitRows');
  };

  /**
   * `beforeDay` is a day given as a string, so paging here goes by date and not by id or rank.
   */
  GetUserDraftLineups = async (
    args: UserSport & { season?: Id; draftStatType?: string; beforeDay?: string | null },
  ) => {
    const { userId, sport, season, draftStatType, beforeDay } = args;
    const body = await this.Get<{ userDraftInfos: ContestEntryInfo[] }>(path`/userdraftlineups/${userId}`, {
      params: { sport, season, draftStatType, beforeDay },
    });
    return pick(body, 'userDraftInfos');
  };

  // Settings, first steps and usage reports

  UpdateUserPrivacySettings = async ({ userId, ...settings }: PrivacySettings & { userId?: Id }) => {
    // `settings` is everything except `userId`, which the pattern above has taken out. Any setting
    // added to the type is therefore sent without a change here.
    const body = await this.Put<{ privacySettings: PrivacySettings }>(path`/userprivacysettings`, {
      data: settings,
    });
    return body.privacySettings;
  };

  GetFantasyScoringSettings = async () => {
    const body = await this.Get<{
      fantasyScoringSettings: FantasyScoringSetting[];
    }>(path`/userfantasyscoringsettings`);
    return body.fantasyScoringSettings;
  };

  /**
   * Names its three fields one by one, so anything else on the theme object stays on the device.
   */
  PersistTheme = async ({ theme, themeColor, customThemeColorHex }: ThemeInfo) => {
    const body = await this.Put<SuccessAnswer>(path`/usertheme`, {
      data: { theme, themeColor, customThemeColorHex },
    });
    return body.success;
  };

  UpdateSportPriority = async ({ sportPriority }: { sportPriority: SportTypes[] }) => {
    return succeeded(this.Put(path`/usersportpriority`, { data: { sportPriority } }));
  };

  /**
   * Sends the version the app already holds and gets one back with the list. The caller should
   * store the two together, or its next request would name a version that does not match its
   * emojis.
   */
  GetMemeEmojis = async ({ currentMemeEmojiVersion }: { currentMemeEmojiVersion: number }) => {
    const body = await this.Get<{ memeEmojiVersion: number; memeEmojis: MemeEmojiRecord[] }>(
      path`/usermemeemojis`,
      { params: { currentMemeEmojiVersion } },
    );
    return pick(body, 'memeEmojiVersion', 'memeEmojis');
  };

  UpdatePushToken = async ({ pushToken }: { pushToken: string }) =>
    this.Put<unknown>(path`/user/pushtoken`, { data: { pushToken } });

  /** Lets the server start live activities on the phone's lock screen. */
  UpdateLiveStartPushToken = async ({ token }: { token: string }) =>
    this.Put<unknown>(path`/user/livestartpushtoken`, { data: { token } });

  GetOnboardingInfo = async () =>
    pick(await this.Get<{ onboardingInfo: OnboardingInfo }>(path`/useronboardinginfo`), 'onboardingInfo');

  OnboardingFavoritesComplete = async () =>
    pick(await this.Put<SuccessAnswer>(path`/useronboardingfavoritescomplete`), 'success');

  /**
   * Gives a part of the same type that `GetOnboardingInfo` returns, but directly and not under
   * `onboardingInfo`.
   */
  GetUserFavoriteTopPlay = async () => {
    const body = await this.Get<OnboardingInfo>(path`/userfavoritetopplay`);
    return pick(
      body,
      'play',
      'gameId',
      'sport',
      'replayNumPlays',
      'ignoreReplayPlayIds',
      'replayPlayDelayMs',
    );
  };

  GetChecklistsAndInfo = async () =>
    pick(await this.Get<{ checklists: ChecklistSummary[] }>(path`/getchecklistsandinfo`), 'checklists');

  GetChecklist = async ({ checklistKey }: { checklistKey: string }) => {
    const body = await this.Get<{ checklist: ChecklistRecord }>(path`/getchecklist`, {
      params: { checklistKey },
    });
    return pick(body, 'checklist');
  };

  GetReferralDashboard = async () =>
    pick(await this.Get<{ info: ReferralDashboard }>(path`/referraldashboard`), 'info');

  MarkHasReviewedMobileApp = async () =>
    (await this.Put<SuccessAnswer>(path`/userreviewedmobileapp`)).success;

  /** Counts what the signed-in user has shared; the sharing itself is done by now. */
  Share = async ({ entityType }: { entityType: ActivityEntities }): Promise<SuccessAnswer> => {
    // Without an account there is nobody to count the share for, so no request is made and the
    // caller is told that all went well.
    if (!this.HasAuthInfo) return { success: true };
    try {
      // Awaited inside the `try`, so a failure turns into `success: false` and does not disturb a
      // share that has already happened.
      await this.Post(path`/users/share`, { data: { entityType } });
      return { success: true };
    } catch {
      return { success: false };
    }
  };

  /** A lost usage report is not worth an error. */
  PushTimeSegments = async ({ timeSegments }: { timeSegments: number }) => {
    // `keepalive` is fetch's option for letting a request outlive the page that sent it, which
    // suits a report sent as the user leaves.
    await mayFail(this.Put(path`/timesegments`, { data: { timeSegments }, keepalive: true }));
  };

  /**
   * Also goes through `mayFail` and returns nothing, so a caller cannot learn whether the source
   * was recorded.
   */
  TrackQuickBrowserSource = async ({ source, url }: { source: VideoSource; url: string }) => {
    await mayFail(this.Post(path`/videourlsource`, { data: { source, url } }));
  };
}
