/*
 * A table that says, for each type a link can have, how to request it, what to keep of the reply
 * and which component draws it. `RichContentEmbed` looks up one entry and calls `fetch`, then
 * `take` on the reply, then `draw` with what was taken. Plays, box scores and searches go through
 * their stores under the caller's registration, a game gets a model of its own, and the other
 * kinds pass on the record or reply as it came. Since a refused request arrives as an empty
 * object, each `take` has to cope with missing fields and give back something falsy.
 */
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import type { SportTypes } from '@/constants/SharedConstants';
import { IntelliSearchStore } from '@/models/fans/IntelliSearchStore';
import { GameModel } from '@/models/sports/GameModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';
import { MomentumEmbed } from '@/shared/stats/MomentumEmbed';
import type { EmbeddableNestedType, EmbeddableType, EmbedParams } from './ClientContentTools';
import { BadgeEmbed } from './embeds/BadgeEmbed';
import { IntelliSearchEmbed } from './embeds/IntelliSearchEmbed';
import { PlayEmbed } from './embeds/PlayEmbed';
import { PlayerEmbed } from './embeds/PlayerEmbed';
import { TeamEmbed } from './embeds/TeamEmbed';
import { UserAlbumEmbed } from './embeds/UserAlbumEmbed';
import type { EmbedProps } from './richContentSlots';
import { slotted } from './slotted';

/**
 * `id` and `sport` are required because the caller has already settled them; the other two are
 * there only if the link's `params` had them.
 */
interface Linked extends Pick<EmbedParams, 'nestedId' | 'contestType'> {
  id: Id;
  sport: SportTypes;
}

/**
 * The default type arguments are the loose form in which the table stores its entries, so that a
 * caller can run the steps without knowing which kind it holds.
 */
interface EmbedKind<Reply = object, Content = unknown> {
  /** Also that of the frame while it loads, so that nothing below jumps. */
  size?: ViewStyle;
  /** It has an edge of its own. */
  isFrameless?: boolean;
  /**
   * A rejection with a 4xx `RequestError` is turned into an empty reply by the caller; other
   * rejections are thrown on.
   */
  fetch(link: Linked): Promise<Reply>;
  /** What to show of the reply, if it holds it. Shared models are held under the registration. */
  take(reply: Reply, registrationId: Id): Content | null | undefined;
  /**
   * Called only with truthy content, and again on each render that shows it, so models are built
   * in `take` and not here.
   */
  draw(content: Content, props: EmbedProps): ReactNode;
}

/** Checks that the steps of a kind fit each other. */
const kind = <Reply extends object, Content>(steps: EmbedKind<Reply, Content>): EmbedKind => steps;

/**
 * Both the width and the height are fixed, unlike the other sizes in the table, which set a
 * minimum height and let the card grow.
 */
const CardSize = { width: CardWidth, height: CardHeight };

/**
 * The `Record` type makes an entry compulsory: a new embeddable type without one does not compile.
 */
export const EmbedKinds: Record<EmbeddableType | EmbeddableNestedType, EmbedKind> = {
  Play: kind({
    size: { minHeight: 93 },
    fetch: ({ id }) => Api.Play.GetPlay({ playId: id, type: 'embed' }),
    // The store works on lists, so the one play goes in as a list of one and comes out at index 0.
    // Without a play the store is not called.
    take: ({ play, emojiUsages }, registrationId) =>
      play && PlayStore.Process({ items: [play], emojiUsages, registrationId })[0],
    draw: (play, props) => <PlayEmbed {...props} play={play} />,
  }),
  PlayerBoxScore: kind({
    size: { minHeight: 104 },
    fetch: ({ id }) => Api.Player.GetPlayerBoxScoreLight({ playerBoxScoreId: id }),
    // The same steps as for a play, with the emoji usages of the reply handed in beside the
    // record.
    take: ({ playerBoxScore, emojiUsages }, registrationId) =>
      playerBoxScore &&
      PlayerBoxScoreStore.Process({ items: [playerBoxScore], emojiUsages, registrationId })[0],
    // The slot is named after the component, not after the link type: `PlayerBoxScore` is drawn by
    // `PlayerPerformance`.
    draw: (playerBoxScore, props) => slotted('PlayerPerformance', { ...props, playerBoxScore }),
  }),
  TeamBoxScore: kind({
    size: { minHeight: 104 },
    fetch: ({ id }) => Api.Team.GetTeamBoxScoreLight({ teamBoxScoreId: id }),
    take: ({ teamBoxScore, emojiUsages }, registrationId) =>
      teamBoxScore && TeamBoxScoreStore.Process({ items: [teamBoxScore], emojiUsages, registrationId })[0],
    draw: (teamBoxScore, props) => slotted('TeamPerformance', { ...props, teamBoxScore }),
  }),
  Game: kind({
    // A game is asked for by id and sport together. The sport is General when the link names none.
    fetch: ({ id, sport }) => Api.Game.GetGameLight({ gameId: id, sport }),
    // Built once for each reply, so renders of the same content share one model.
    take: ({ game }) => game && new GameModel(game),
    draw: (game, props) => slotted('GameItem', { ...props, game }),
  }),
  UserPass: kind({
    size: CardSize,
    isFrameless: true,
    fetch: ({ id }) => Api.UserPass.GetUserPassEmbed({ userPassId: id }),
    take: ({ pass }) => pass,
    draw: (pass, props) => slotted('UserPassCard', { ...props, pass }),
  }),
  Card: kind({
    size: CardSize,
    isFrameless: true,
    fetch: ({ id }) => Api.Collecting.GetCardById({ cardId: id }),
    take: ({ card }) => card,
    draw: (card, props) => slotted('EntityCardDisplay', { ...props, card }),
  }),
  Player: kind({
    size: { minHeight: 108 },
    fetch: ({ id, sport, nestedId }) => Api.Player.GetPlayerEmbedInfo({ playerId: id, sport, nestedId }),
    // The whole reply is kept because the card also shows the team. The check on `player` matters:
    // an empty reply is itself truthy and would otherwise be drawn without a player.
    take: (playerInfo) => playerInfo.player && playerInfo,
    draw: (playerInfo, props) => <PlayerEmbed {...props} playerInfo={playerInfo} />,
  }),
  Team: kind({
    size: { minHeight: 108 },
    // `nestedId` goes along as it is, and is undefined when the link has none.
    fetch: ({ id, sport, nestedId }) => Api.Team.GetTeamEmbedInfo({ teamId: id, sport, nestedId }),
    // Unlike for a player, the team record alone is enough for the card.
    take: ({ team }) => team,
    draw: (team, props) => <TeamEmbed {...props} team={team} />,
  }),
  IntelliSearch: kind({
    size: { minHeight: 56 },
    fetch: ({ id }) => Api.Explore.GetIntelliSearchEmbedInfo({ searchId: id }),
    // Goes through its store like a play, but this reply brings no emoji usages to pass on.
    take: ({ search }, registrationId) =>
      search && IntelliSearchStore.Process({ items: [search], registrationId })[0],
    draw: (search, props) => <IntelliSearchEmbed {...props} search={search} />,
  }),
  PredictionPosition: kind({
    size: { minHeight: 131 },
    isFrameless: true,
    // The link's id is sent as a ledger id here, not as the id of a market.
    fetch: ({ id }) => Api.Prediction.GetPositionEmbed({ ledgerId: id }),
    take: ({ positionEmbed }) => positionEmbed,
    draw: (positionEmbed, props) => slotted('PredictionPositionEmbed', { ...props, positionEmbed }),
  }),
  PredictionMarket: kind({
    size: { minHeight: 128 },
    fetch: ({ id }) => Api.Prediction.GetMarketEmbedById({ marketId: id }),
    take: ({ market }) => market,
    draw: (market, props) => slotted('PredictionMarketEmbed', { ...props, market }),
  }),
  PredictionFutures: kind({
    size: { minHeight: 81 },
    fetch: ({ id }) => Api.Prediction.GetFuturesGroupEmbedById({ futuresId: id }),
    take: ({ futuresGroup }) => futuresGroup,
    draw: (futuresGroup, props) => slotted('PredictionFuturesEmbed', { ...props, futuresGroup }),
  }),
  News: kind({
    size: { minHeight: 72 },
    fetch: ({ id }) => Api.News.GetNews({ newsId: id }),
    take: ({ news }) => news,
    draw: (news, props) => slotted('NewsEmbed', { ...props, news }),
  }),
  StatTrackerGroup: kind({
    fetch: ({ id }) => Api.Player.GetStatTrackerGroupById({ statTrackerGroupId: id }),
    take: ({ statTrackerGroup }) => statTrackerGroup,
    draw: (statTrackerGroup, props) => slotted('StatTrackerGroupEmbed', { ...props, statTrackerGroup }),
  }),
  Badge: kind({
    size: { minHeight: 89 },
    fetch: ({ id }) => Api.User.GetBadge({ badgeId: id }),
    // Kept whole because the card needs the user as well as the badge; without a badge there is
    // nothing to show.
    take: ({ badgeInfo }) => badgeInfo?.badge && badgeInfo,
    draw: (badgeInfo, props) => <BadgeEmbed {...props} badgeInfo={badgeInfo} />,
  }),
  CardAlbum: kind({
    size: { minHeight: 86 },
    fetch: ({ id }) => Api.Vault.GetCardAlbumInfo({ cardAlbumId: id }),
    take: ({ cardAlbumInfo }) => cardAlbumInfo,
    // Card albums and plain albums come from different calls, but share this component and
    // therefore its `albumInfo` prop.
    draw: (albumInfo, props) => <UserAlbumEmbed {...props} albumInfo={albumInfo} />,
  }),
  Album: kind({
    size: { minHeight: 86 },
    fetch: ({ id }) => Api.Vault.GetAlbumInfo({ albumId: id }),
    take: ({ albumInfo }) => albumInfo,
    draw: (albumInfo, props) => <UserAlbumEmbed {...props} albumInfo={albumInfo} />,
  }),
  PlayerRatingContest: kind({
    size: { minHeight: 105, paddingHorizontal: 8, paddingVertical: 6 },
    // Here `nestedId` is the user whose entry is meant. A link without one sends an explicit null.
    fetch: ({ id, nestedId, contestType }) =>
      Api.Game.GetPlayerRatingContestEmbed({ contestId: id, contestType, userId: nestedId ?? null }),
    // The info object can arrive without its inner `info`, and then counts as not found.
    take: ({ playerRatingContestInfo }) => playerRatingContestInfo?.info && playerRatingContestInfo,
    draw: (contestInfo, props) => slotted('PlayerRatingContestEmbed', { ...props, contestInfo }),
  }),

  momentum: kind({
    size: { minHeight: 160, paddingHorizontal: 0 },
    // The id is that of the game, as it also is for `gamelineup` below.
    fetch: ({ id, sport }) => Api.Game.GetGameMomentumInfo({ gameId: id, sport }),
    // The outer reply is what the component takes, so it is kept once its inner part is known to
    // be there.
    take: (gameMomentumInfo) => gameMomentumInfo.momentumInfo && gameMomentumInfo,
    draw: (gameMomentumInfo, props) => <MomentumEmbed {...props} gameMomentumInfo={gameMomentumInfo} />,
  }),
  gamelineup: kind({
    fetch: ({ id, sport }) => Api.Game.GetGameLineupInfo({ gameId: id, sport }),
    take: ({ gameLineupInfo }) => gameLineupInfo,
    draw: (gameLineupInfo, props) => slotted('GameLineupEmbed', { ...props, gameLineupInfo }),
  }),
};
