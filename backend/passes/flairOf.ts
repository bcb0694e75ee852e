/*
 * Works out what a comment shows of its author's passes: the game is found from the comment's
 * subject, the passes are narrowed to its season and two teams, and one picture and a few chips
 * are made of them. Nothing is stored, so a later change to a pass shows at the next read.
 */
import type { CommentRecord } from '../../src/api/records/comments';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { type Subject, sceneOf } from '../comments/Subject';
import { crestOf } from '../comments/Supporters';
import { teamIdOf } from '../earnings/Earnings';
import type { World } from '../World';
import { nameOf, type Pass } from './Pass';
import { Passes } from './Passes';

const mostChips = 3;

/** The author's passes that bear on a game's talk, as they are now. That of the player who made the play stands out. */
export function flairOf(
  world: World,
  userId: string,
  subject: Subject | undefined,
): Pick<CommentRecord, 'attributionInfo' | 'entityAvatar'> {
  const author = world.accounts.get(userId);
  const { game, play } = subject ? sceneOf(world, subject) : {};
  if (!author || !game) return {};
  // Only players have a position, so a team with the same id number is not mistaken for the
  // player.
  const isActive = ({ who }: Pass) => 'position' in who && who.id === play?.primaryPlayer?.id;
  const teamIds = [game.homeTeam.id, game.awayTeam.id];
  // The sort is stable: active passes move to the front and the rest keep their order.
  const held = world
    .of(Passes)
    .of(author)
    .filter(({ who, season }) => season === game.season && teamIds.includes(teamIdOf(who)))
    .toSorted((a, b) => Number(isActive(b)) - Number(isActive(a)));
  if (held.length === 0) return {};
  // The count covers all matches: five held give count 5 but three chips. The avatar is the first
  // one found, not necessarily that of the first pass.
  return {
    entityAvatar: held.map(commentAvatarOf).find(Boolean),
    attributionInfo: {
      count: held.length,
      gameContextDisplay: `Holds the ${nameOf(held[0].who)} card`,
      attributions: held.slice(0, mostChips).map((pass) => ({
        id: pass.id,
        type: ActivityEntities.UserPass,
        avatarSource: pictureOf(pass),
        label: `#${pass.serialNumber}`,
        active: isActive(pass),
      })),
    },
  };
}

/**
 * A private pass falls back to userAvatar even when its own picture is enabled for comments.
 */
const commentAvatarOf = (pass: Pass) =>
  pass.commentAvatarEnabled && !pass.isPrivate ? pass.entityAvatar : pass.userAvatar;

const pictureOf = ({ who }: Pass) =>
  'position' in who ? who.avatar && `assets/players/default/small/${who.avatar}.webp` : crestOf(who);
