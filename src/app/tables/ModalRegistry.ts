/*
 * Ties each modal name to the component drawn for it, and gives the openers their types from that
 * same table. An entry made with `lazily` loads its code when it is first drawn; one that names
 * its component directly comes in with this module, together with whatever its import pulls in, as
 * `TrendingModal` does from the home feature. `satisfies` makes a forgotten name a compile error
 * and still keeps the exact type of each entry, which `Registry` hands on to the module
 * declaration at the end. A key need not match its component: `StatsTracker` draws
 * `StatTrackerModal`.
 */
import { TrendingModal } from '@/features/home';
import type { ModalName } from '@/navigation/modals/ModalCatalogue';
import { UserListModal } from '@/shared/people/UserListModal';
import { AccordionMenuModal, type AccordionMenuModalProps } from '@/ui/modals/AccordionMenuModal';
import { ConfirmationModal } from '@/ui/modals/ConfirmationModal';
import { DayCalendarPickerModal } from '@/ui/modals/DayCalendarPickerModal';
import { GeneralTextDisplayModal } from '@/ui/modals/GeneralTextDisplayModal';
import { ImageMenuModal, type ImageMenuModalProps } from '@/ui/modals/ImageMenuModal';
import { MenuModal, type MenuModalProps } from '@/ui/modals/MenuModal';
import { QuickBrowserModal } from '@/ui/modals/QuickBrowserModal';
import { RangeModal } from '@/ui/modals/RangeModal';
import { SingleRangeModal } from '@/ui/modals/SingleRangeModal';
import { WheelPickerModal, type WheelPickerModalProps } from '@/ui/modals/WheelPickerModal';
import { features } from './features';
import { lazily } from './lazily';

/**
 * What the modal host draws for each name; each opener is typed from its component here. A feature's modal is named
 * through `lazily`; the generic ones are at hand from the start, so that they open without a connection, too.
 */
export const ModalRegistry = Object.freeze({
  PlayGroup: lazily(features.play, 'PlayGroupModal'),
  RequestInactiveUsername: lazily(features.signin, 'RequestInactiveUsernameModal'),
  UserChecklist: lazily(features.signin, 'UserChecklistModal'),
  ProfileSectionReorder: lazily(features.profile, 'ProfileSectionReorderModal'),
  UserUpvotes: lazily(features.karma, 'UserUpvotesModal'),
  KarmaRank: lazily(features.karma, 'KarmaRankModal'),
  Favorite: lazily(features.favorites, 'FavoriteModal'),
  BracketSelector: lazily(features.contests, 'BracketSelectorModal'),
  UserFavorites: lazily(features.favorites, 'UserFavoritesModal'),
  UserBadges: lazily(features.profile, 'UserBadgesModal'),
  ConnectionViewer: lazily(features.connections, 'ConnectionViewerModal'),
  ManageAlbums: lazily(features.albums, 'ManageAlbumsModal'),
  ManageAlbumContent: lazily(features.albums, 'ManageAlbumContentModal'),
  PollOption: lazily(features.polls, 'PollOptionModal'),
  Onboarding: lazily(features.onboarding, 'OnboardingModal'),
  PlayerTrophyViewer: lazily(features.trophies, 'PlayerTrophyViewerModal'),
  LeaderboardTrophyViewer: lazily(features.trophies, 'LeaderboardTrophyViewerModal'),
  BrawlTrophyViewer: lazily(features.trophies, 'BrawlTrophyViewer'),
  UserGameViews: lazily(features.karma, 'UserGameViewModal'),
  UserPollRecords: lazily(features.karma, 'UserPollRecordModal'),
  GroupMemberManage: lazily(features.groups, 'GroupMemberManageModal'),
  GroupBannedUsersManage: lazily(features.groups, 'GroupBannedUsersManageModal'),
  GroupReorder: lazily(features.groups, 'GroupReorderModal'),
  VirtualCurrencyPurchase: lazily(features.currency, 'VirtualCurrencyPurchaseModal'),
  GameChat: lazily(features.game, 'GameChatModal'),
  AddUserNotificationCustomSetting: lazily(features.notifications, 'AddUserNotificationCustomSettingModal'),
  SquadManage: lazily(features.squads, 'SquadManageModal'),
  StatsTracker: lazily(features.trackers, 'StatTrackerModal'),
  UserPassLeaderboard: lazily(features.passes, 'UserPassLeaderboardModal'),
  UserPassEarningsDayBreakdown: lazily(features.passes, 'UserPassEarningsDayBreakdownModal'),
  PackPurchase: lazily(features.packs, 'PackPurchaseModal'),
  UserPassSettings: lazily(features.passes, 'UserPassSettingsModal'),
  CardCollectionTrait: lazily(features.crafting, 'CardCollectionTraitModal'),
  CreateCardMarketplaceListing: lazily(features.marketplace, 'CreateCardMarketplaceListingModal'),
  CardMarketplaceBidHistory: lazily(features.marketplace, 'CardMarketplaceBidHistoryModal'),
  CardMarketplaceFmv: lazily(features.marketplace, 'CardMarketplaceFmvModal'),
  CardHistory: lazily(features.marketplace, 'CardHistoryModal'),
  EntityCardListings: lazily(features.marketplace, 'EntityCardListingsModal'),
  CardCrafting: lazily(features.crafting, 'CardCraftingModal'),
  CardPrestige: lazily(features.crafting, 'CardPrestigeModal'),
  CardPrestigeCreator: lazily(features.crafting, 'CardPrestigeCreatorModal'),
  CollectionAchievementLeaderboard: lazily(features.collection, 'CollectionAchievementLeaderboardModal'),
  UserRankedGames: lazily(features.karma, 'UserRankedGamesModal'),
  UserRankedDays: lazily(features.karma, 'UserRankedDaysModal'),
  UserPassEntityEarnings: lazily(features.passes, 'UserPassEntityEarningsModal'),
  UserCardCollection: lazily(features.collection, 'UserCardCollectionModal'),
  UserFeaturedCardReorder: lazily(features.albums, 'UserFeaturedCardReorderModal'),
  UserFeaturedCardRowReorder: lazily(features.albums, 'UserFeaturedCardRowReorderModal'),
  PerformanceValueBreakdown: lazily(features.rating, 'PerformanceValueBreakdownModal'),
  EntityPassList: lazily(features.collection, 'EntityPassListModal'),
  PackHistory: lazily(features.collection, 'PackHistoryModal'),
  UserPassCustomization: lazily(features.passes, 'UserPassCustomizationModal'),
  PlayerRatingContestDraft: lazily(features.contests, 'PlayerRatingContestDraftModal'),
  PlayerRatingContestLeaderboard: lazily(features.contests, 'PlayerRatingContestLeaderboardModal'),
  PlayerRatingContestStats: lazily(features.contests, 'PlayerRatingContestStatsModal'),
  TriviaSummaryModal: lazily(features.trivia, 'TriviaSummaryModal'),
  VirtualCurrencyBalanceHolds: lazily(features.currency, 'VirtualCurrencyBalanceHoldsModal'),
  StatInfoModal: lazily(features.entityInfo, 'StatInfoModal'),
  ManageProfileSkins: lazily(features.profile, 'ManageProfileSkinsModal'),
  TrendingModal,
  PredictionMarketOrder: lazily(features.markets, 'PredictionMarketOrderModal'),
  PredictionOutcomeFeedModal: lazily(features.markets, 'PredictionOutcomeFeedModal'),
  EntityRankOrder: lazily(features.rankOrder, 'EntityRankOrderModal'),
  AuthUpdateCredential: lazily(features.signin, 'AuthConfirmationModal'),
  ManageCredential: lazily(features.signin, 'ManageCredentialModal'),
  ManageTwoFactorAuthentication: lazily(features.signin, 'ManageTwoFactorAuthenticationModal'),
  EditProfile: lazily(features.profile, 'EditProfileModal'),
  GroupManage: lazily(features.groups, 'GroupManageModal'),
  GroupTransferOwnership: lazily(features.groups, 'GroupTransferOwnershipModal'),
  GroupExplore: lazily(features.groups, 'GroupExploreModal'),
  ManageMessageChannel: lazily(features.messages, 'ManageMessageChannelModal'),
  CreateAlbum: lazily(features.albums, 'CreateAlbumModal'),
  ChangeUserName: lazily(features.profile, 'ChangeUserNameModal'),
  PlayerSearch: lazily(features.search, 'PlayerSearchModal'),
  PollOptionSearch: lazily(features.polls, 'PollOptionSearchModal'),
  TeamSearch: lazily(features.search, 'TeamSearchModal'),
  TagSearch: lazily(features.search, 'TagSearchModal'),
  Content: lazily(features.textEntry, 'ContentModal'),
  EmojiModifier: lazily(features.emojis, 'EmojiModifierModal'),
  Menu: MenuModal,
  AccordionMenu: AccordionMenuModal,
  ImageMenu: ImageMenuModal,
  UserList: UserListModal,
  AccountManager: lazily(features.signin, 'AccountManagerModal'),
  SingleRange: SingleRangeModal,
  PayoutInfo: lazily(features.polls, 'PayoutInfoModal'),
  Range: RangeModal,
  PollWager: lazily(features.polls, 'PollWagerModal'),
  Confirmation: ConfirmationModal,
  Share: lazily(features.share, 'ShareModal'),
  ShareMessage: lazily(features.messages, 'ShareMessageModal'),
  GroupInvite: lazily(features.groups, 'GroupInviteModal'),
  UserInfo: lazily(features.profile, 'UserInfoModal'),
  TeamInfo: lazily(features.entityInfo, 'TeamInfoModal'),
  ProfileBanner: lazily(features.profile, 'ProfileBannerModal'),
  Connect: lazily(features.connections, 'ConnectModal'),
  GameEventInfo: lazily(features.game, 'GameEventInfoModal'),
  Unlockables: lazily(features.karma, 'UnlockablesModal'),
  GeneralTextDisplay: GeneralTextDisplayModal,
  QuickBrowser: QuickBrowserModal,
  CommentView: lazily(features.comments, 'CommentViewModal'),
  UserPassControl: lazily(features.passes, 'UserPassControlModal'),
  PaymentOptionSelector: lazily(features.currency, 'PaymentOptionSelectorModal'),
  CardMarketplaceListingMenu: lazily(features.marketplace, 'CardMarketplaceListingMenuModal'),
  CardMarketplaceBid: lazily(features.marketplace, 'CardMarketplaceBidModal'),
  PackCardsViewer: lazily(features.packs, 'PackCardsViewerModal'),
  UserCardTrade: lazily(features.marketplace, 'UserCardTradeModal'),
  ZibContestInfoModal: lazily(features.contests, 'ZibContestInfoModal'),
  StandingsInfoModal: lazily(features.standings, 'StandingsInfoModal'),
  QuickSellCards: lazily(features.cards, 'QuickSellCardsModal'),
  DayCalendarPicker: DayCalendarPickerModal,
  WheelPicker: WheelPickerModal,
  NumberEntryControl: lazily(() => import('@/shared/numberEntry'), 'NumberEntryControlModal'),
  GameSettings: lazily(features.game, 'GameSettingsModal'),
  CreateAccount: lazily(features.signin, 'CreateAccountModal'),
  GroupJoin: lazily(features.groups, 'GroupJoinModal'),
  MessageChannelInfo: lazily(features.messages, 'MessageChannelInfoModal'),
  VaultContent: lazily(features.albums, 'VaultContentModal'),
  BattleRoyaleQuadEntry: lazily(features.contests, 'BattleRoyaleQuadEntryModal'),
  PlayerBio: lazily(features.entityInfo, 'PlayerBioModal'),
  CommentReply: lazily(features.comments, 'CommentReplyModal'),
  CommentHistory: lazily(features.comments, 'CommentHistoryModal'),
  EmojiSelector: lazily(features.emojis, 'EmojiSelectorModal'),
  CountryCodeSelector: lazily(features.signin, 'CountryCodeSelectorModal'),
  FavoriteEmojiSelector: lazily(features.emojis, 'FavoriteEmojiSelectorModal'),
  GamesPlayerVisualizer: lazily(features.game, 'GamesPlayerVisualizerModal'),
  GameCompete: lazily(features.game, 'GameCompeteModal'),
  ViewPollResults: lazily(features.polls, 'ViewPollResultsModal'),
  UserCardAlbum: lazily(features.albums, 'UserCardAlbumModal'),
  ImageCropModal: lazily(features.imageCrop, 'ImageCropModal'),
}) satisfies Record<Exclude<ModalName, NeverOpened>, unknown>;

/**
 * Names in `ModalName` that have no entry in the table. `Exclude` takes them out of what
 * `satisfies` demands, so the table compiles without them, while another name added to `ModalName`
 * is an error until it gets an entry or is listed here. When one of these gets its modal, take it
 * off this list as well: as long as it stands here, the compiler would not notice if its entry
 * went missing again.
 */
type NeverOpened = 'SportSelector' | 'Invite';
/**
 * The inferred type of the table, with the component type of each entry intact. Had the table been
 * annotated as a `Record` of `unknown` instead of checked with `satisfies`, each entry would be
 * `unknown` here and the openers would lose their props. The alias is needed because an interface
 * can extend a named type, but not a `typeof` expression written in place.
 */
type Registry = typeof ModalRegistry;

/**
 * Adds to the types of `ModalOpeners` from above, so that module can know the props of each modal
 * without importing this table and, through it, the features. Interfaces of the same name merge,
 * and nothing of this exists at run time. The path has to resolve to the very module that declares
 * the interfaces, and a generic interface has to repeat the same type parameters in each
 * declaration, their names included, so `Value` cannot be renamed on one side alone.
 */
declare module '@/navigation/modals/ModalOpeners' {
  // The body is empty because the members all come from `Registry`: a new entry in the table shows
  // up here by itself, under the same key. For example, `UserList` gets the type of
  // `UserListModal`, and `CreateAlbum` the function type that `lazily` returns, whose props are
  // worked out only on use. It has to be an interface, since a type alias does not merge.
  interface ModalComponents extends Registry {}

  // A component's type parameter cannot be read from the table.
  interface ChoiceModals<Value> {
    /**
     * Spells out the props of a modal that is generic in the value it offers. Reading them from
     * `typeof MenuModal` would put `unknown`, or the parameter's constraint, in place of the
     * value's type. Here the parameter stays open: with `'day' | 'week'` for `Value`, the entry
     * becomes `MenuModalProps<'day' | 'week'>`. These members are props, whereas those of
     * `ModalComponents` are components.
     */
    Menu: MenuModalProps<Value>;
    /**
     * The key has to be the one used in `ModalRegistry`, so `WheelPicker` and not
     * `WheelPickerModal`; nothing in this block compares the two.
     */
    WheelPicker: WheelPickerModalProps<Value>;
    /**
     * A further modal with a type parameter for its value needs a line here besides its entry in
     * the table, or its value is typed no more closely than the table allows.
     */
    AccordionMenu: AccordionMenuModalProps<Value>;
    /**
     * `Value` is chosen anew for each use of the interface, so one image menu can offer numbers
     * and another strings.
     */
    ImageMenu: ImageMenuModalProps<Value>;
  }
}
