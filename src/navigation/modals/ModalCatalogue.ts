/*
 * Holds the presentation of each modal the app can open, and derives from that one table both the
 * union of valid names and the catalogue used at run time. A few presets are built by `present`,
 * the table gives each modal name a preset, and the catalogue copies each row into a frozen entry
 * that also carries its name. ModalStore makes one opener per entry, takes the default type from
 * it, and asks it on an account switch whether the modal may stay. The table is read once, while
 * the module loads, so a new modal has to be a row here.
 */
import { ModalTypes } from './ModalTypes';

/**
 * Each flag is a required boolean, so readers of an entry get true or false and need not treat a
 * missing flag as a case of its own.
 */
interface Presentation {
  /**
   * The default only. An opener may pass `options.type` for one opening, and the swipe direction
   * then follows that type, while the flags stay as the catalogue has them: a Menu opened as an
   * overlay is still Bounded.
   */
  Type: ModalTypes;
  /** Padded by the safe-area insets. */
  Bounded: boolean;
  /** Makes room for the keyboard. */
  KeyboardAware: boolean;
  /** Carries a round close button near the bottom edge. */
  HasCloseButton: boolean;
  /** Stays open when another account becomes active: it is no single account's. */
  OutlivesSwitch: boolean;
}

/**
 * The name travels inside the entry because ModalStore.Open receives the entry alone. It records
 * that name under the modal's key and later uses it to look the entry up again when the account
 * changes.
 */
export interface ModalEntry extends Presentation {
  Name: ModalName;
}

/**
 * Flags that are not passed become false, and their order or repetition makes no difference. For
 * example, `present(ModalTypes.Drawer, 'Bounded')` gives Type 'drawer', Bounded true and the other
 * three flags false. `Type` is excluded from the flag names because it is the first argument.
 */
const present = (Type: ModalTypes, ...flags: Exclude<keyof Presentation, 'Type'>[]): Presentation => ({
  Type,
  Bounded: flags.includes('Bounded'),
  KeyboardAware: flags.includes('KeyboardAware'),
  HasCloseButton: flags.includes('HasCloseButton'),
  OutlivesSwitch: flags.includes('OutlivesSwitch'),
});

/**
 * One preset object is shared by all the rows that name it, so changing a preset's arguments
 * changes each of those modals. The catalogue spreads the preset into a new object per modal, so
 * entries do not share state afterwards.
 */
const sheet = present(ModalTypes.Sheet);
const sheetWithKeyboard = present(ModalTypes.Sheet, 'KeyboardAware');
const sheetBoundedWithKeyboard = present(ModalTypes.Sheet, 'Bounded', 'KeyboardAware');
/**
 * No preset sets OutlivesSwitch. A row that needs it spreads a preset and adds the flag, as
 * AccountManager does with this one; setting it here would keep every bounded drawer open across
 * an account switch.
 */
const drawerBounded = present(ModalTypes.Drawer, 'Bounded');
const drawerBoundedWithKeyboard = present(ModalTypes.Drawer, 'Bounded', 'KeyboardAware');
const drawer = present(ModalTypes.Drawer);
const drawerWithKeyboard = present(ModalTypes.Drawer, 'KeyboardAware');
const drawerWithCloseButton = present(ModalTypes.Drawer, 'HasCloseButton');
/**
 * Overlays are dismissed along the horizontal axis, sheets and drawers along the vertical one, so
 * moving a modal between these presets also changes its swipe.
 */
const overlayBounded = present(ModalTypes.Overlay, 'Bounded');
const overlay = present(ModalTypes.Overlay);

/**
 * Left without a type annotation on purpose of the keys: a `Record<string, Presentation>` would
 * widen them to string, and ModalName could no longer reject an unknown name. Adding a row is
 * enough to create an opener at run time; its typed signature comes from ModalComponents.
 */
const presentations = {
  PlayGroup: sheet,
  RequestInactiveUsername: sheet,
  UserChecklist: sheet,
  ProfileSectionReorder: sheet,
  UserUpvotes: sheet,
  KarmaRank: sheet,
  Favorite: sheet,
  BracketSelector: sheet,
  UserFavorites: sheet,
  UserBadges: sheet,
  ConnectionViewer: sheet,
  ManageAlbums: sheet,
  ManageAlbumContent: sheet,
  PollOption: sheet,
  Onboarding: sheet,
  PlayerTrophyViewer: sheet,
  LeaderboardTrophyViewer: sheet,
  BrawlTrophyViewer: sheet,
  UserGameViews: sheet,
  UserPollRecords: sheet,
  GroupMemberManage: sheet,
  GroupBannedUsersManage: sheet,
  GroupReorder: sheet,
  VirtualCurrencyPurchase: sheet,
  GameChat: sheet,
  AddUserNotificationCustomSetting: sheet,
  SquadManage: sheet,
  StatsTracker: sheet,
  UserPassSettings: sheet,
  UserPassLeaderboard: sheet,
  UserPassEarningsDayBreakdown: sheet,
  PackPurchase: sheet,
  CardCollectionTrait: sheet,
  CreateCardMarketplaceListing: sheet,
  CardMarketplaceBidHistory: sheet,
  CardMarketplaceFmv: sheet,
  CardHistory: sheet,
  EntityCardListings: sheet,
  CardCrafting: sheet,
  CardPrestige: sheet,
  CardPrestigeCreator: sheet,
  CollectionAchievementLeaderboard: sheet,
  UserRankedGames: sheet,
  UserRankedDays: sheet,
  UserPassEntityEarnings: sheet,
  UserCardCollection: sheet,
  UserFeaturedCardReorder: sheet,
  UserFeaturedCardRowReorder: sheet,
  PerformanceValueBreakdown: sheet,
  EntityPassList: sheet,
  PackHistory: sheet,
  UserPassCustomization: sheet,
  PlayerRatingContestDraft: sheet,
  PlayerRatingContestLeaderboard: sheet,
  PlayerRatingContestStats: sheet,
  TriviaSummaryModal: sheet,
  VirtualCurrencyBalanceHolds: sheet,
  StatInfoModal: sheet,
  ManageProfileSkins: sheet,
  TrendingModal: sheet,
  PredictionMarketOrder: sheet,
  PredictionOutcomeFeedModal: sheet,
  EntityRankOrder: sheet,
  AuthUpdateCredential: sheetWithKeyboard,
  ManageCredential: sheetWithKeyboard,
  ManageTwoFactorAuthentication: sheetWithKeyboard,
  EditProfile: sheetWithKeyboard,
  GroupManage: sheetWithKeyboard,
  GroupTransferOwnership: sheetWithKeyboard,
  GroupExplore: sheetWithKeyboard,
  ManageMessageChannel: sheetWithKeyboard,
  CreateAlbum: sheetWithKeyboard,
  ChangeUserName: sheetWithKeyboard,
  PlayerSearch: sheetWithKeyboard,
  PollOptionSearch: sheetWithKeyboard,
  TeamSearch: sheetWithKeyboard,
  TagSearch: sheetWithKeyboard,
  Content: sheetBoundedWithKeyboard,
  SportSelector: drawerBounded,
  EmojiModifier: drawerBounded,
  Menu: drawerBounded,
  AccordionMenu: drawerBounded,
  ImageMenu: drawerBounded,
  UserList: drawerBounded,
  AccountManager: { ...drawerBounded, OutlivesSwitch: true },
  SingleRange: drawerBounded,
  PayoutInfo: drawerBounded,
  Range: drawerBounded,
  PollWager: drawerBounded,
  Confirmation: drawerBounded,
  Share: drawerBounded,
  ShareMessage: drawerBounded,
  Invite: drawerBounded,
  GroupInvite: drawerBounded,
  UserInfo: drawerBounded,
  TeamInfo: drawerBounded,
  ProfileBanner: drawerBounded,
  Connect: drawerBounded,
  GameEventInfo: drawerBounded,
  Unlockables: drawerBounded,
  GeneralTextDisplay: drawerBounded,
  QuickBrowser: drawerBounded,
  CommentView: drawerBounded,
  UserPassControl: drawerBounded,
  PaymentOptionSelector: drawerBounded,
  CardMarketplaceListingMenu: drawerBounded,
  CardMarketplaceBid: drawerBounded,
  PackCardsViewer: drawerBounded,
  UserCardTrade: drawerBounded,
  ZibContestInfoModal: drawerBounded,
  StandingsInfoModal: drawerBounded,
  QuickSellCards: drawerBounded,
  DayCalendarPicker: drawerBounded,
  WheelPicker: drawerBounded,
  NumberEntryControl: drawerBounded,
  GameSettings: drawerBounded,
  CreateAccount: { ...drawerBoundedWithKeyboard, OutlivesSwitch: true },
  GroupJoin: drawerBoundedWithKeyboard,
  MessageChannelInfo: drawerBoundedWithKeyboard,
  VaultContent: drawerBoundedWithKeyboard,
  BattleRoyaleQuadEntry: drawerBoundedWithKeyboard,
  PlayerBio: drawer,
  CommentReply: drawer,
  CommentHistory: drawer,
  EmojiSelector: drawerWithKeyboard,
  CountryCodeSelector: drawerWithKeyboard,
  FavoriteEmojiSelector: drawerWithKeyboard,
  GamesPlayerVisualizer: drawerWithCloseButton,
  GameCompete: drawerWithCloseButton,
  ViewPollResults: drawerWithCloseButton,
  UserCardAlbum: overlayBounded,
  ImageCropModal: overlay,
};

/**
 * A union of the literal row names. Removing or renaming a row therefore turns leftover uses, such
 * as the list of modals without a swipe in ModalStore, into compile errors.
 */
export type ModalName = keyof typeof presentations;

/** Every modal that the app can open, by name. */
export const ModalCatalogue = Object.freeze(
  Object.fromEntries(
    Object.entries(presentations).map(([name, presentation]) => [
      name,
      Object.freeze({ Name: name, ...presentation }),
    ]),
  ),
) as Readonly<Record<ModalName, ModalEntry>>;
