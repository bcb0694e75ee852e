/*
 * Says for each modal of the registry what it is opened with. The table's type is mapped over the
 * registry, so a modal without a row, or a row without a modal, does not compile. Props are either
 * written down or made by a function of the world, which reads ids and records from the seeded
 * backend so that the modal and the server speak of the same things. Some rows also open a screen
 * first, or carry a note in words. The helpers above the table serve rows that need the same
 * props.
 */
import { pick } from 'es-toolkit';
import { Albums } from '../../backend/albums/Albums';
import { FeaturedCards } from '../../backend/albums/FeaturedCards';
import { Cards } from '../../backend/cards/Cards';
import { Connections } from '../../backend/connections/Connections';
import { BattleRoyale } from '../../backend/contests/BattleRoyale';
import { Contests } from '../../backend/contests/Contests';
import { draftInfoOf } from '../../backend/contests/contestRecords';
import { withBio, withTeamInfo } from '../../backend/directory/bios';
import { eventInfo } from '../../backend/games/Schedule';
import { lastDays } from '../../backend/games/sportsDay';
import { Groups } from '../../backend/groups/Groups';
import { drawScene } from '../../backend/media/drawScene';
import { examplePlay } from '../../backend/onboarding/onboardingDomain';
import { passRecordOf } from '../../backend/passes/Pass';
import { Passes } from '../../backend/passes/Passes';
import { Performances } from '../../backend/performances/Performances';
import { pollOf } from '../../backend/polls/pollRoutes';
import { ownRecord } from '../../backend/profiles/profileRecords';
import { Skins } from '../../backend/profiles/Skins';
import { toRichText } from '../../backend/richText';
import { seeded } from '../../backend/seeded';
import { found } from '../../backend/server/found';
import { Trivias } from '../../backend/trivia/Trivias';
import { helpUrlOf } from '../../backend/users/seedHelp';
import type { World } from '../../backend/World';
import type { FeaturedCard } from '../../src/api/records/albums';
import type { ModalRegistry } from '../../src/app/tables/ModalRegistry';
import { AllEmojis } from '../../src/constants/Emojis';
import {
  ActivityEntities,
  CardMarketplaceListingTypes,
  EmojiModifiers,
  TwoFactorTypes,
  UserAuthTypes,
} from '../../src/constants/SharedConstants';
import { MediaTools } from '../../src/core/tools/MediaTools';
import type { OpenerProps } from '../../src/navigation/modals/ModalOpeners';
import { model } from '../support/model';
import { runningListing } from '../support/runningListing';
import { collectionOfMara, playerPassesOfMara } from './collectionOfMara';
import { craftOffer, seasonOf, traitSlot } from './crafting';
import { notifiedTeam } from './notifiedTeam';
import { openedPack } from './openedPack';
import type { Row } from './Row';
import { thread } from './thread';

/**
 * Keeps the order of the directory, on which rows rely that pick a selected team by its index. A
 * team without a name gets an empty label instead of undefined.
 */
const teamOptions = ({ directory }: World) =>
  directory.teamsOf(seeded.sport).map(({ id, name = '' }) => ({ id, label: name }));

/**
 * Looks the account up anew on each call, so the record is made from the world that is passed in
 * and not from an earlier one.
 */
function profileOfMara(world: World) {
  return { user: ownRecord(world, world.accounts.asked(seeded.users.mara)) };
}

/**
 * Carries the user twice, as a record and as an id, so that one set of props serves the trophy
 * viewers and the badges alike.
 */
function trophiesOfMara(world: World) {
  return { ...profileOfMara(world), userId: seeded.users.mara, isConfigurable: true };
}

/**
 * The picture travels inside its own address, so no server has to answer for it. The drawing must
 * be encoded, since a bare "#" in it would end the data and begin a fragment. Its 300 by 200 are
 * stated again in the row of ImageCropModal and have to stay equal to the numbers there.
 */
const photoUri = `data:image/svg+xml,${encodeURIComponent(drawScene('photo', 300, 200))}`;

/**
 * Takes the group's id at once and the world later: a row names its group while the table is
 * built, and the record is made when the row's params are called. The record is made for mara's
 * account, whichever group is asked for.
 */
const groupForMara = (groupId: number) => (world: World) => {
  const groups = world.of(Groups);
  return { group: groups.recordFor(world.accounts.asked(seeded.users.mara), groups.asked(groupId)) };
};

/**
 * Asks for the poll again on each call, so a row that needs both the record and one of its options
 * calls it twice with the same world.
 */
const listPoll = (world: World) => pollOf(world, seeded.polls.list).record;

/** A row for each modal, in the order of the alphabet. For a prop that is a model, see `model`. */
export const modals: { [Name in keyof typeof ModalRegistry]: Row<OpenerProps<Name>> } = {
  AccordionMenu: {
    // The remainder of the index deals the teams out in turn: 0 goes to East, 1 to West, 2 to East
    // again. The selected team is the one at index 1, so it lies in West. Fewer than two teams
    // would make the read of its id throw.
    params: (world) => ({
      categories: ['East', 'West'],
      options: teamOptions(world).map((team, index) => ({ ...team, category: index % 2 ? 'West' : 'East' })),
      selectedValue: teamOptions(world)[1].id,
    }),
  },
  AccountManager: { bearsRefusal: 'Only the unread dots are missing.' },
  AddUserNotificationCustomSetting: { params: notifiedTeam },
  AuthUpdateCredential: {
    params: {
      type: UserAuthTypes.Email,
      confirmCredential: 'new@kivo.example',
      validateCredential: 'm•••@kivo.example',
    },
  },
  BattleRoyaleQuadEntry: {
    // The props of the Custom entry come after the empty sections and replace them if they bring
    // their own. Without such an entry the chain ends in undefined, and spreading undefined adds
    // nothing, so the sections stay empty.
    params: (world) => ({
      sections: [],
      ...world.of(BattleRoyale).infoOf(undefined).entryTypeInfoMap.Custom?.modalProps,
    }),
  },
  BracketSelector: {
    params: {
      bracket: {
        id: seeded.brackets.locked,
        name: 'Playoffs',
        isLocked: true,
        entityType: ActivityEntities.Team,
      },
    },
  },
  CardCollectionTrait: { params: traitSlot },
  CardCrafting: { params: craftOffer },
  CardHistory: { params: { cardId: seeded.cards.legendary } },
  CardMarketplaceFmv: { params: { cardId: seeded.cards.twoCopies } },
  CardPrestige: { params: (world) => ({ ...seasonOf(world), level: 1, defaultView: 'ready' }) },
  CardPrestigeCreator: { params: { cardId: seeded.cards.sevenCopies, level: 1 } },
  ChangeUserName: {},
  CollectionAchievementLeaderboard: {
    // The season is the first archived year, the same that collectionOfMara takes, and not a
    // number written down here.
    params: ({ schedule }) => ({
      sport: seeded.sport,
      season: schedule.archive.years[0],
      entityType: 'Play',
      entityId: seeded.teamId,
      collectingCategoryId: 1,
      header: 'Herons',
      headerDetail: 'Threes',
    }),
  },
  CommentHistory: {
    // What follows the spread wins over fields of the same name in the thread. The user is simply
    // the first account of the world, so it depends on the order of the accounts.
    params: ({ accounts }) => ({
      ...thread,
      user: accounts.all[0].user,
      currentContent: toRichText('What a finish!'),
      createdAt: '2025-03-01T20:00:00Z',
    }),
  },
  CommentReply: { params: thread },
  CommentView: {
    params: { options: ['Live', 'Top'].map((label) => ({ label, value: label })), selectedValue: 'Top' },
  },
  Confirmation: { params: { header: 'Leave the group?', text: 'You can join it again later.' } },
  Connect: {
    // The list of ids sets the order of the two accounts. The connection is asked for with mara
    // first and ines second, while the user handed over is ines; swapping the names in one place
    // only would mix the two up.
    params: (world) => {
      const [mara, ines] = [seeded.users.mara, seeded.users.ines].map((id) => world.accounts.asked(id));
      // The spread makes a new object, so the connection is added to a copy and the user in ines's
      // account stays as it was.
      return {
        user: model('User', { ...ines.user, connectionInfo: world.of(Connections).infoOf(mara, ines) }),
      };
    },
  },
  BrawlTrophyViewer: { params: trophiesOfMara },
  LeaderboardTrophyViewer: { params: trophiesOfMara },
  PlayerTrophyViewer: { params: trophiesOfMara },
  ConnectionViewer: { params: { type: 'FriendRequest' } },
  Content: {
    params: { content: toRichText('Courtside since 1999. :fire'), placeholder: 'Add a bio...' },
    bearsRefusal: 'A toast says so, and a new text can be written.',
  },
  CountryCodeSelector: { params: { countryCode: { name: 'Albania', code: 'AL', prefix: '355' } } },
  CreateAlbum: { params: { isCardAlbumSection: true } },
  CreateAccount: { user: null },
  EditProfile: {},
  EmojiModifier: { params: { modifier: EmojiModifiers.MediumSkinTone } },
  EmojiSelector: {
    params: {
      description: 'Choose an emoji to show as your flair',
      canClear: true,
      emojis: [
        { emojiId: AllEmojis.Fire, count: 128 },
        { emojiId: AllEmojis.Goat, count: 7 },
      ],
      activeEmojiId: AllEmojis.Goat,
    },
    bearsRefusal: 'The memes at hand serve.',
  },
  EntityCardListings: {
    // Takes from the card's moment just the two fields that name its entity, so none of its other
    // fields slip into the props.
    params: (world) =>
      pick(world.of(Cards).asked(seeded.cards.sevenCopies).moment, ['entityType', 'entityId']),
  },
  EntityRankOrder: { params: { rankOrderId: seeded.rankOrderId } },
  EntityPassList: {
    // Player replaces the Play that the spread brings along; the user, sport and season stay the
    // same.
    params: (world) => ({ ...collectionOfMara(world), entityType: 'Player', header: 'Top players' }),
  },
  Favorite: {},
  FavoriteEmojiSelector: {},
  GamesPlayerVisualizer: {
    params: { sport: seeded.sport, gameIds: [seeded.liveGame.gameId, seeded.scheduledGame.gameId] },
  },
  KarmaRank: { params: { type: 'week' } },
  PackCardsViewer: { params: openedPack },
  PackPurchase: { params: (world) => ({ ...seasonOf(world), packIdentifer: 'general' }) },
  PackHistory: { params: collectionOfMara },
  PollOption: { params: (world) => ({ poll: model('Poll', listPoll(world)) }) },
  PollOptionSearch: { params: { pollId: seeded.polls.search } },
  PollWager: {
    bearsRefusal: 'It does without the cards.',
    // The option's id is read from the same poll that is handed over, so the wager names an option
    // which that poll has. The poll needs at least one option, or reading the id throws.
    params: (world) => ({
      poll: model('Poll', listPoll(world)),
      pollOptionId: listPoll(world).options[0].id,
      header: 'Bet your karma on the favourite',
      multiplier: 1.5,
    }),
  },
  StatsTracker: {
    // The day is read from the archive, so the row follows when the archive begins on another day.
    params: ({ schedule }) => ({
      sport: seeded.sport,
      day: schedule.archive.firstDay,
      statTrackerGroupId: seeded.trackers.mara,
    }),
  },
  TrendingModal: {},
  DayCalendarPicker: {
    params: {
      days: [
        { day: '2025-01-31', count: 2 },
        { day: '2025-03-01', count: 7 },
        { day: '2025-03-04', count: 0 },
        { day: '2025-03-12', count: 1, detail: 'Finals' },
        { day: '2025-03-30', count: 11 },
      ],
      selectedDay: '2025-03-12',
      latestDay: '2025-03-30',
    },
  },
  GameChat: { params: seeded.liveGame, prepare: (app) => app.openScreen('Game', seeded.liveGame) },
  GameEventInfo: {
    params: { info: eventInfo },
  },
  GameCompete: { params: seeded.liveGame },
  GameSettings: { params: seeded.liveGame, prepare: (app) => app.openScreen('Game', seeded.liveGame) },
  GeneralTextDisplay: {
    params: { header: 'Mention everybody', body: 'It tells all who have replied to your comment.' },
  },
  GroupBannedUsersManage: { params: { groupId: seeded.otherGroups.own } },
  GroupExplore: { params: { sport: seeded.sport } },
  GroupInvite: { params: groupForMara(seeded.otherGroups.own) },
  GroupJoin: { params: groupForMara(seeded.otherGroups.locked) },
  GroupManage: { params: groupForMara(seeded.otherGroups.own) },
  GroupMemberManage: { params: { groupId: seeded.otherGroups.own, userId: seeded.users.theo } },
  GroupReorder: { params: ({ accounts }) => ({ groups: accounts.asked(seeded.users.mara).user.groups }) },
  GroupTransferOwnership: { params: groupForMara(seeded.otherGroups.own) },
  ImageCropModal: {
    params: { photo: { uri: photoUri, width: 300, height: 200 }, width: 300, height: 300, isCircle: true },
  },
  ImageMenu: {
    // The path comes from the client's own tool and the avatar of the sport's first team, so it
    // has the form that the client itself would ask for.
    params: ({ directory }) => ({
      source: MediaTools.GetTeamImagePath({ avatar: directory.teamsOf(seeded.sport)[0].avatar }),
      size: 240,
      options: [{ value: 'change', label: 'Change picture' }],
    }),
  },
  ManageAlbumContent: { params: { albumId: seeded.albumId } },
  ManageAlbums: {
    // The albums are wrapped one by one, since the prop is a list of models and not a model of a
    // list.
    params: (world) => {
      const mara = world.accounts.asked(seeded.users.mara);
      return {
        albums: world
          .of(Albums)
          .listed(mara, null, mara)
          .map((album) => model('Album', album)),
      };
    },
  },
  ManageCredential: { params: { type: UserAuthTypes.Phone, title: 'phone number' } },
  ManageProfileSkins: {
    // The skins come as an object with a key for each, and the prop wants a list, so the keys are
    // dropped here.
    params: (world) => ({
      ...profileOfMara(world),
      skins: Object.values(world.of(Skins).of(world.accounts.asked(seeded.users.mara))),
    }),
  },
  ManageTwoFactorAuthentication: { params: { tfaType: TwoFactorTypes.Email } },
  Menu: { params: (world) => ({ options: teamOptions(world) }) },
  NumberEntryControl: { params: { maxValue: 30, defaultValue: 12 } },
  Onboarding: {
    // The example is made from the world and handed over as a prop, so the modal has it at hand
    // even when requests are refused.
    params: (world) => ({ onboardingInfo: examplePlay(world) }),
    bearsRefusal: 'It shows the example that it was given.',
    mustBeAnswered: 'The first steps end with their own button.',
  },
  PaymentOptionSelector: { params: { amountLabel: '1,100', price: '9.99' } },
  PayoutInfo: { params: { pool: { id: seeded.pools.open }, isKarma: true } },
  PerformanceValueBreakdown: { params: { playerBoxScoreId: seeded.playerBoxScoreId, sport: seeded.sport } },
  PlayerBio: {
    // The lookup gets the id as text, hence the template around the number. The row of
    // UserPassEntityEarnings reads the same map by its key instead, with the id as it stands.
    params: (world) => ({
      player: withBio(found(world.directory.players.values(), `${seeded.playerId}`, 'player'), world),
    }),
  },
  ManageMessageChannel: {},
  MessageChannelInfo: {
    // The screen of the channel is opened first, and then the modal for it. Both ids have to name
    // the same channel.
    prepare: (app) => app.openScreen('MessageChannel', { channelId: seeded.chats.ownGroup }),
    params: { channelId: seeded.chats.ownGroup },
  },
  ShareMessage: { params: { url: 'http://localhost:8081/u/theo', entityType: ActivityEntities.User } },
  PlayerRatingContestDraft: { params: { contestId: seeded.scheduledGame.gameId, contestType: 'game' } },
  PlayerRatingContestLeaderboard: { params: { contestId: seeded.finalGame.gameId } },
  PlayerRatingContestStats: { params: { contestId: seeded.finalGame.gameId, sport: seeded.sport } },
  PlayerSearch: { params: { sport: seeded.sport, message: 'Who scores first tonight?' } },
  PlayGroup: { params: { ...seeded.tournament, playGroupId: 1 } },
  ProfileBanner: {},
  ProfileSectionReorder: {},
  PredictionMarketOrder: { params: { marketId: seeded.liveGame.gameId, selectedOutcomeId: seeded.teamId } },
  PredictionOutcomeFeedModal: { params: { sharedPositionId: seeded.positionId } },
  QuickBrowser: { params: { url: helpUrlOf('polls') }, bearsRefusal: 'A page shows its own errors.' },
  CardMarketplaceBid: { params: runningListing },
  CardMarketplaceBidHistory: { params: runningListing },
  CardMarketplaceListingMenu: {
    params: runningListing,
    bearsRefusal: 'Sharing needs nothing of the server.',
  },
  CreateCardMarketplaceListing: {
    params: { listingType: CardMarketplaceListingTypes.Card, cardId: seeded.cards.legendary },
  },
  QuickSellCards: {
    params: { cardId: seeded.cards.legendary },
    bearsRefusal: 'It shows the reason in red, and is opened again to try again.',
  },
  Range: { params: { header: 'Rating', description: 'Show only cards rated within', defaultValues: [2, 7] } },
  RequestInactiveUsername: {},
  Share: { params: { url: 'https://kivo.example/u/mara' } },
  SingleRange: {
    params: { header: 'Your wager', multiplier: 1.5, disclaimer: 'A wager cannot be taken back.' },
  },
  SquadManage: { params: { sport: seeded.sport, squadId: seeded.squadId } },
  StandingsInfoModal: { params: { sport: seeded.sport } },
  StatInfoModal: {
    // The stat in view is the second of the list that goes with it, so the modal can find it among
    // the others.
    params: (world) => {
      const { statValues, sport, player } = world.of(Performances).player(seeded.playerBoxScoreId);
      // Without values the list is empty, and the stat at index 1 is then undefined rather than an
      // error.
      const stats = statValues ?? [];
      return { stat: stats[1], stats, sport, displayName: player?.displayName };
    },
  },
  TagSearch: { params: { sport: seeded.sport, playId: seeded.playId } },
  TeamInfo: { params: ({ directory }) => ({ team: withTeamInfo(directory.teamsOf(seeded.sport)[0]) }) },
  TeamSearch: { params: { sport: seeded.sport, showFollowButton: true } },
  TriviaSummaryModal: {
    // Unlike rows that only read, this one changes the world: it plays the quick trivia to its
    // end, so that there is something to sum up.
    params: (world) => {
      const triviaId = seeded.trivias.quick;
      // The work is done in the condition, and the body is empty on purpose. If the third step
      // reports the finish, `step` has been called three times. It is called at least once, even
      // for a trivia that is already over, and the loop would run forever if no step reported a
      // finish.
      while (!world.of(Trivias).step(triviaId).isFinished);
      return { triviaId };
    },
  },
  Unlockables: {},
  UserCardAlbum: {
    params: {
      cardAlbumId: seeded.cardAlbumId,
      cardAlbumName: 'Rookie wall',
      user: { id: seeded.users.mara },
    },
  },
  UserCardCollection: { params: { userId: seeded.users.mara, userName: 'mara', showRemove: true } },
  UserCardTrade: { params: { tradeId: seeded.tradeId } },
  UserChecklist: { params: { checklistKey: 'welcome' } },
  UserBadges: { params: trophiesOfMara },
  UserFavorites: { params: { userId: seeded.users.mara, isConfigurable: true } },
  UserFeaturedCardReorder: {
    // Hands over the cards of a single row of featured cards, whereas the next modal gets the rows
    // themselves.
    params: (world) => {
      const mara = world.accounts.asked(seeded.users.mara);
      // The inner call gives mara's rows, and the first of them is turned into card records. She
      // must therefore have a row, or undefined is passed on.
      const records = world.of(FeaturedCards).recordsOf(world.of(FeaturedCards).of(mara, null)[0], mara);
      // Each card is set beside its own display type, which the pair repeats. The cast keeps the
      // compiler from asking for more, so a field newly required by FeaturedCard would not be
      // reported here.
      return { cards: records.map((card) => ({ displayType: card.displayType, card }) as FeaturedCard) };
    },
  },
  UserFeaturedCardRowReorder: {
    params: (world) => ({
      rows: world.of(FeaturedCards).listed(world.accounts.asked(seeded.users.mara), null),
    }),
  },
  UserGameViews: { params: profileOfMara },
  UserInfo: { params: profileOfMara },
  UserList: {
    // Shows the first three users, or fewer if the world has fewer accounts, as `slice` stops at
    // the end.
    params: ({ accounts }) => ({
      users: accounts.all.slice(0, 3).map(({ user }) => user),
      options: [{ value: 'remove', icon: 'close' }],
    }),
  },
  UserPassControl: {
    params: (world) => ({ pass: passRecordOf(world.of(Passes).asked(seeded.passes.withBooster), undefined) }),
  },
  UserPassCustomization: { params: { userPassId: seeded.passes.team } },
  UserPassSettings: { params: { userPassId: seeded.passes.player } },
  UserPollRecords: { params: profileOfMara },
  UserPassEarningsDayBreakdown: { params: () => ({ day: lastDays(2)[1] }) },
  UserPassEntityEarnings: {
    // The base already says Player, which the id of a player has to go with. If the directory
    // lacks that player, the label is undefined and the row still opens. The earnings are a plain
    // number that is not worked out from the box score.
    params: (world) => ({
      ...playerPassesOfMara(world),
      entityId: seeded.playerId,
      entityLabel: world.directory.players.get(seeded.playerId)?.displayName,
      playerBoxScoreId: seeded.playerBoxScoreId,
      zibEarnings: 18,
    }),
  },
  UserPassLeaderboard: { params: playerPassesOfMara },
  UserRankedDays: { params: { userId: seeded.users.mara, userName: 'mara' } },
  UserRankedGames: { params: { userId: seeded.users.mara, userName: 'mara' } },
  UserUpvotes: { params: profileOfMara },
  VaultContent: { params: { contentId: seeded.playId, type: ActivityEntities.Play } },
  ViewPollResults: { params: { pollId: seeded.polls.team, pollOptionId: seeded.teamId } },
  VirtualCurrencyBalanceHolds: {},
  VirtualCurrencyPurchase: {
    params: { url: helpUrlOf('virtualCurrency') },
    bearsRefusal: 'A page shows its own errors.',
  },
  WheelPicker: {
    // Index 3 is the fourth team, so the sport needs at least four; with three, reading the id
    // would throw.
    params: (world) => ({
      header: 'Team',
      options: teamOptions(world),
      selectedValue: teamOptions(world)[3].id,
    }),
  },
  ZibContestInfoModal: {
    // The contest is looked up by the id of the scheduled game, and its draft info is made for
    // mara's account.
    params: (world) => {
      const contest = world.of(Contests).asked(seeded.scheduledGame.gameId);
      const info = draftInfoOf(contest, world.accounts.asked(seeded.users.mara));
      // Just the first of the pool's options is shown; an empty list would leave the details
      // undefined.
      return { poolDetails: info.zibContestPoolDetails.options[0] };
    },
  },
};
