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
import { lazily } from './lazily';

/**
 * What the modal host draws for each name; each opener is typed from its component here. A feature's modal is named
 * through `lazily`; the generic ones are at hand from the start, so that they open without a connection, too.
 */
export const ModalRegistry = Object.freeze({
  PlayGroup: lazily(() => import('@/features/play'), 'PlayGroupModal'),
  RequestInactiveUsername: lazily(() => import('@/features/signin'), 'RequestInactiveUsernameModal'),
  UserChecklist: lazily(() => import('@/features/signin'), 'UserChecklistModal'),
  ProfileSectionReorder: lazily(() => import('@/features/profile'), 'ProfileSectionReorderModal'),
  UserUpvotes: lazily(() => import('@/features/karma'), 'UserUpvotesModal'),
  KarmaRank: lazily(() => import('@/features/karma'), 'KarmaRankModal'),
  Favorite: lazily(() => import('@/features/favorites'), 'FavoriteModal'),
  BracketSelector: lazily(() => import('@/features/contests'), 'BracketSelectorModal'),
  UserFavorites: lazily(() => import('@/features/favorites'), 'UserFavoritesModal'),
  UserBadges: lazily(() => import('@/features/profile'), 'UserBadgesModal'),
  ConnectionViewer: lazily(() => import('@/features/connections'), 'ConnectionViewerModal'),
  ManageAlbums: lazily(() => import('@/features/albums'), 'ManageAlbumsModal'),
  ManageAlbumContent: lazily(() => import('@/features/albums'), 'ManageAlbumContentModal'),
  PollOption: lazily(() => import('@/features/polls'), 'PollOptionModal'),
  Onboarding: lazily(() => import('@/features/onboarding'), 'OnboardingModal'),
  PlayerTrophyViewer: lazily(() => import('@/features/trophies'), 'PlayerTrophyViewerModal'),
  LeaderboardTrophyViewer: lazily(() => import('@/features/trophies'), 'LeaderboardTrophyViewerModal'),
  BrawlTrophyViewer: lazily(() => import('@/features/trophies'), 'BrawlTrophyViewer'),
  UserGameViews: lazily(() => import('@/features/karma'), 'UserGameViewModal'),
  UserPollRecords: lazily(() => import('@/features/karma'), 'UserPollRecordModal'),
  GroupMemberManage: lazily(() => import('@/features/groups'), 'GroupMemberManageModal'),
  GroupBannedUsersManage: lazily(() => import('@/features/groups'), 'GroupBannedUsersManageModal'),
  GroupReorder: lazily(() => import('@/features/groups'), 'GroupReorderModal'),
  VirtualCurrencyPurchase: lazily(() => import('@/features/currency'), 'VirtualCurrencyPurchaseModal'),
  GameChat: lazily(() => import('@/features/game'), 'GameChatModal'),
  AddUserNotificationCustomSetting: lazily(
    () => import('@/features/notifications'),
    'AddUserNotificationCustomSettingModal',
  ),
  SquadManage: lazily(() => import('@/features/squads'), 'SquadManageModal'),
  StatsTracker: lazily(() => import('@/features/trackers'), 'StatTrackerModal'),
  UserPassLeaderboard: lazily(() => import('@/features/passes'), 'UserPassLeaderboardModal'),
  UserPassEarningsDayBreakdown: lazily(
    () => import('@/features/passes'),
    'UserPassEarningsDayBreakdownModal',
  ),
  PackPurchase: lazily(() => import('@/features/packs'), 'PackPurchaseModal'),
  UserPassSettings: lazily(() => import('@/features/passes'), 'UserPassSettingsModal'),
  CardCollectionTrait: lazily(() => import('@/features/crafting'), 'CardCollectionTraitModal'),
  CreateCardMarketplaceListing: lazily(
    () => import('@/features/marketplace'),
    'CreateCardMarketplaceListingModal',
  ),
  CardMarketplaceBidHistory: lazily(() => import('@/features/marketplace'), 'CardMarketplaceBidHistoryModal'),
  CardMarketplaceFmv: lazily(() => import('@/features/marketplace'), 'CardMarketplaceFmvModal'),
  CardHistory: lazily(() => import('@/features/marketplace'), 'CardHistoryModal'),
  EntityCardListings: lazily(() => import('@/features/marketplace'), 'EntityCardListingsModal'),
  CardCrafting: lazily(() => import('@/features/crafting'), 'CardCraftingModal'),
  CardPrestige: lazily(() => import('@/features/crafting'), 'CardPrestigeModal'),
  CardPrestigeCreator: lazily(() => import('@/features/crafting'), 'CardPrestigeCreatorModal'),
  CollectionAchievementLeaderboard: lazily(
    () => import('@/features/collection'),
    'CollectionAchievementLeaderboardModal',
  ),
  UserRankedGames: lazily(() => import('@/features/karma'), 'UserRankedGamesModal'),
  UserRankedDays: lazily(() => import('@/features/karma'), 'UserRankedDaysModal'),
  UserPassEntityEarnings: lazily(() => import('@/features/passes'), 'UserPassEntityEarningsModal'),
  UserCardCollection: lazily(() => import('@/features/collection'), 'UserCardCollectionModal'),
  UserFeaturedCardReorder: lazily(() => import('@/features/albums'), 'UserFeaturedCardReorderModal'),
  UserFeaturedCardRowReorder: lazily(() => import('@/features/albums'), 'UserFeaturedCardRowReorderModal'),
  PerformanceValueBreakdown: lazily(() => import('@/features/rating'), 'PerformanceValueBreakdownModal'),
  EntityPassList: lazily(() => import('@/features/collection'), 'EntityPassListModal'),
  PackHistory: lazily(() => import('@/features/collection'), 'PackHistoryModal'),
  UserPassCustomization: lazily(() => import('@/features/passes'), 'UserPassCustomizationModal'),
  PlayerRatingContestDraft: lazily(() => import('@/features/contests'), 'PlayerRatingContestDraftModal'),
  PlayerRatingContestLeaderboard: lazily(
    () => import('@/features/contests'),
    'PlayerRatingContestLeaderboardModal',
  ),
  PlayerRatingContestStats: lazily(() => import('@/features/contests'), 'PlayerRatingContestStatsModal'),
  TriviaSummaryModal: lazily(() => import('@/features/trivia'), 'TriviaSummaryModal'),
  VirtualCurrencyBalanceHolds: lazily(
    () => import('@/features/currency'),
    'VirtualCurrencyBalanceHoldsModal',
  ),
  StatInfoModal: lazily(() => import('@/features/entityInfo'), 'StatInfoModal'),
  ManageProfileSkins: lazily(() => import('@/features/profile'), 'ManageProfileSkinsModal'),
  TrendingModal,
  PredictionMarketOrder: lazily(() => import('@/features/markets'), 'PredictionMarketOrderModal'),
  PredictionOutcomeFeedModal: lazily(() => import('@/features/markets'), 'PredictionOutcomeFeedModal'),
  EntityRankOrder: lazily(() => import('@/features/rankOrder'), 'EntityRankOrderModal'),
  AuthUpdateCredential: lazily(() => import('@/features/signin'), 'AuthConfirmationModal'),
  ManageCredential: lazily(() => import('@/features/signin'), 'ManageCredentialModal'),
  ManageTwoFactorAuthentication: lazily(
    () => import('@/features/signin'),
    'ManageTwoFactorAuthenticationModal',
  ),
  EditProfile: lazily(() => import('@/features/profile'), 'EditProfileModal'),
  GroupManage: lazily(() => import('@/features/groups'), 'GroupManageModal'),
  GroupTransferOwnership: lazily(() => import('@/features/groups'), 'GroupTransferOwnershipModal'),
  GroupExplore: lazily(() => import('@/features/groups'), 'GroupExploreModal'),
  ManageMessageChannel: lazily(() => import('@/features/messages'), 'ManageMessageChannelModal'),
  CreateAlbum: lazily(() => import('@/features/albums'), 'CreateAlbumModal'),
  ChangeUserName: lazily(() => import('@/features/profile'), 'ChangeUserNameModal'),
  PlayerSearch: lazily(() => import('@/features/search'), 'PlayerSearchModal'),
  PollOptionSearch: lazily(() => import('@/features/polls'), 'PollOptionSearchModal'),
  TeamSearch: lazily(() => import('@/features/search'), 'TeamSearchModal'),
  TagSearch: lazily(() => import('@/features/search'), 'TagSearchModal'),
  Content: lazily(() => import('@/features/textEntry'), 'ContentModal'),
  EmojiModifier: lazily(() => import('@/features/emojis'), 'EmojiModifierModal'),
  Menu: MenuModal,
  AccordionMenu: AccordionMenuModal,
  ImageMenu: ImageMenuModal,
  UserList: UserListModal,
  AccountManager: lazily(() => import('@/features/signin'), 'AccountManagerModal'),
  SingleRange: SingleRangeModal,
  PayoutInfo: lazily(() => import('@/features/polls'), 'PayoutInfoModal'),
  Range: RangeModal,
  PollWager: lazily(() => import('@/features/polls'), 'PollWagerModal'),
  Confirmation: ConfirmationModal,
  Share: lazily(() => import('@/features/share'), 'ShareModal'),
  ShareMessage: lazily(() => import('@/features/messages'), 'ShareMessageModal'),
  GroupInvite: lazily(() => import('@/features/groups'), 'GroupInviteModal'),
  UserInfo: lazily(() => import('@/features/profile'), 'UserInfoModal'),
  TeamInfo: lazily(() => import('@/features/entityInfo'), 'TeamInfoModal'),
  ProfileBanner: lazily(() => import('@/features/profile'), 'ProfileBannerModal'),
  Connect: lazily(() => import('@/features/connections'), 'ConnectModal'),
  GameEventInfo: lazily(() => import('@/features/game'), 'GameEventInfoModal'),
  Unlockables: lazily(() => import('@/features/karma'), 'UnlockablesModal'),
  GeneralTextDisplay: GeneralTextDisplayModal,
  QuickBrowser: QuickBrowserModal,
  CommentView: lazily(() => import('@/features/comments'), 'CommentViewModal'),
  UserPassControl: lazily(() => import('@/features/passes'), 'UserPassControlModal'),
  PaymentOptionSelector: lazily(() => import('@/features/currency'), 'PaymentOptionSelectorModal'),
  CardMarketplaceListingMenu: lazily(
    () => import('@/features/marketplace'),
    'CardMarketplaceListingMenuModal',
  ),
  CardMarketplaceBid: lazily(() => import('@/features/marketplace'), 'CardMarketplaceBidModal'),
  PackCardsViewer: lazily(() => import('@/features/packs'), 'PackCardsViewerModal'),
  UserCardTrade: lazily(() => import('@/features/marketplace'), 'UserCardTradeModal'),
  ZibContestInfoModal: lazily(() => import('@/features/contests'), 'ZibContestInfoModal'),
  StandingsInfoModal: lazily(() => import('@/features/standings'), 'StandingsInfoModal'),
  QuickSellCards: lazily(() => import('@/features/cards'), 'QuickSellCardsModal'),
  DayCalendarPicker: DayCalendarPickerModal,
  WheelPicker: WheelPickerModal,
  NumberEntryControl: lazily(() => import('@/shared/numberEntry'), 'NumberEntryControlModal'),
  GameSettings: lazily(() => import('@/features/game'), 'GameSettingsModal'),
  CreateAccount: lazily(() => import('@/features/signin'), 'CreateAccountModal'),
  GroupJoin: lazily(() => import('@/features/groups'), 'GroupJoinModal'),
  MessageChannelInfo: lazily(() => import('@/features/messages'), 'MessageChannelInfoModal'),
  VaultContent: lazily(() => import('@/features/albums'), 'VaultContentModal'),
  BattleRoyaleQuadEntry: lazily(() => import('@/features/contests'), 'BattleRoyaleQuadEntryModal'),
  PlayerBio: lazily(() => import('@/features/entityInfo'), 'PlayerBioModal'),
  CommentReply: lazily(() => import('@/features/comments'), 'CommentReplyModal'),
  CommentHistory: lazily(() => import('@/features/comments'), 'CommentHistoryModal'),
  EmojiSelector: lazily(() => import('@/features/emojis'), 'EmojiSelectorModal'),
  CountryCodeSelector: lazily(() => import('@/features/signin'), 'CountryCodeSelectorModal'),
  FavoriteEmojiSelector: lazily(() => import('@/features/emojis'), 'FavoriteEmojiSelectorModal'),
  GamesPlayerVisualizer: lazily(() => import('@/features/game'), 'GamesPlayerVisualizerModal'),
  GameCompete: lazily(() => import('@/features/game'), 'GameCompeteModal'),
  ViewPollResults: lazily(() => import('@/features/polls'), 'ViewPollResultsModal'),
  UserCardAlbum: lazily(() => import('@/features/albums'), 'UserCardAlbumModal'),
  ImageCropModal: lazily(() => import('@/features/imageCrop'), 'ImageCropModal'),
}) satisfies Record<Exclude<ModalName, NeverOpened>, unknown>;

type NeverOpened = 'SportSelector' | 'Invite';
type Registry = typeof ModalRegistry;

declare module '@/navigation/modals/ModalOpeners' {
  interface ModalComponents extends Registry {}

  // A component's type parameter cannot be read from the table.
  interface ChoiceModals<Value> {
    Menu: MenuModalProps<Value>;
    WheelPicker: WheelPickerModalProps<Value>;
    AccordionMenu: AccordionMenuModalProps<Value>;
    ImageMenu: ImageMenuModalProps<Value>;
  }
}
