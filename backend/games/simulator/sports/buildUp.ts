import type { BuildUpItem, SoccerShotInfo } from '../../../../src/api/records/playDetails';
import { AllEmojis } from '../../../../src/constants/Emojis';
import type { Player } from '../../../directory/Directory';
import type { Random } from '../../../Random';

export type ShotResult = 'goal' | 'saved' | 'wide';

/** The passes that led to a shot, and where it went. `players` are in the order in which they had the ball. */
export function buildUp(players: readonly Player[], result: ShotResult, random: Random): SoccerShotInfo {
  const shotY = result === 'wide' ? random.pick([41, 43, 57, 59]) : random.between(460, 540) / 10;
  const spots = players.map((_, index) => {
    const passesLeft = players.length - 1 - index;
    const width = passesLeft === 0 ? 12 : 36;
    return { x: random.between(84, 93) - passesLeft * 11, y: 50 + random.between(-width, width) };
  });
  const items = players.map(({ id, jersey }, index): BuildUpItem => {
    const next = spots[index + 1];
    return {
      playerId: id,
      ...spots[index],
      buildUpItemDisplayNumber: jersey,
      emojiId: !next && result === 'goal' ? AllEmojis.SoccerBall : undefined,
      metadata: next
        ? { endX: next.x, endY: next.y, isPass: true }
        : { endX: 100, endY: shotY, isShot: true },
    };
  });
  return {
    buildUp: items,
    shotY,
    shotZ: random.between(2, 34),
    possessionStats: {
      stats: [
        { label: players.length === 2 ? 'Pass' : 'Passes', value: players.length - 1 },
        { label: 'Seconds', value: players.length * 3 + random.between(0, 6) },
      ],
      expectedStats: [
        { label: 'xG', value: random.between(4, result === 'goal' ? 70 : 35) / 100, color: 'Green' },
      ],
      contributors: players.map((player, index) => ({
        playerId: player.id,
        player,
        playerPossessionStats: [{ label: spots[index + 1] ? 'Passes' : 'Shots', value: 1 }],
      })),
    },
  };
}
