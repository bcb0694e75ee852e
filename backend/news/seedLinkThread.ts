/*
 * Fills the comments of one seeded report with examples of links, emojis and unusual nodes. Plain
 * texts go in through `Comments.add`, one comment each. Nodes that are built by hand are attached
 * afterwards to the comment which that call returns.
 */
import type { ContentNode } from '../../src/api/records/documents';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { Comments } from '../comments/Comments';
import { linkTo, localSite } from '../links';
import { seeded } from '../seeded';
import type { World } from '../World';

const { sport } = seeded;
const soccer = seeded.games.Soccer.final;
const game = linkTo('Game', seeded.liveGame.gameId, sport);

/**
 * Most of these are a link on its own. One sets links among words for contrast, and the last four
 * hold one to four emojis in a row.
 */
const texts = [
  linkTo('Play', seeded.playId, sport),
  game,
  `${game}/momentum`,
  `${linkTo('Game', soccer.gameId, soccer.sport)}/gamelineup`,
  linkTo('PlayerBoxScore', seeded.playerBoxScoreId, sport),
  linkTo('TeamBoxScore', seeded.teamBoxScoreId, sport),
  linkTo('Player', seeded.playerId, sport),
  linkTo('Team', seeded.teamId, sport),
  linkTo('News', seeded.news.injury, sport),
  linkTo('IntelliSearch', seeded.searchId),
  linkTo('Badge', seeded.badgeId),
  linkTo('Album', seeded.albumId),
  linkTo('Card', seeded.cards.legendary),
  linkTo('UserPass', seeded.passes.player),
  linkTo('CardAlbum', seeded.cardAlbumId),
  linkTo('PredictionMarket', seeded.liveGame.gameId),
  linkTo('PredictionFutures', seeded.futuresId),
  linkTo('PredictionPosition', seeded.positionId),
  `Beside words it stays a word: ${game}, ${localSite}/u/mara or https://example.com`,
  ...[1, 2, 3, 4].map((count) => ':fire '.repeat(count)),
];

const marketNodes: ContentNode[] = [
  { type: 'PredictionMarket', marketId: seeded.liveGame.gameId },
  { type: 'PredictionFutures', futuresId: seeded.futuresId },
];

/** What only a newer server would send, and what none should. */
const oddNodes = [{ type: 'Hologram' }, { type: 'Paragraph', children: [null] }] as unknown as ContentNode[];

/** Comments that show what a document can hold. */
export function seedLinkThread(world: World): void {
  // The report that invites readers to try links. The id is turned into text just as `News` does
  // when it counts the comments.
  const subject = { entityType: ActivityEntities.News, entityId: String(seeded.news.withLinks) };
  const say = (text: string) =>
    world.of(Comments).add(subject, world.accounts.asked(seeded.users.theo), { text });
  // The new content keeps the nodes made from the text and puts the extra one behind them; a
  // comment without content starts from an empty list. This relies on `add` returning the very
  // comment that it keeps.
  const sayWith = (text: string, node: ContentNode) => {
    const comment = say(text);
    comment.content = { nodes: [...(comment.content?.nodes ?? []), node] };
  };
  for (const text of texts) say(text);
  for (const node of marketNodes) sayWith('Who do you have?', node);
  for (const node of oddNodes) sayWith('This one holds something odd.', node);
}
