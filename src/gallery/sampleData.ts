/*
 * Holds the team, player, user and texts that the other samples spread and override, so a change
 * here reaches the records built from them.
 */
import { SportTypes } from '@/constants/SharedConstants';

export const longText =
  'The visitors came back from eighteen points down in the last quarter and won with a shot from half court as time ran out.';

/**
 * Has no name, so a sample that shows one has to add it.
 */
export const team = {
  sport: SportTypes.NBA,
  id: 101,
  key: 'ALD',
  abbr: 'ALD',
  avatar: 'nbaald',
  primaryColorKivo: '#1d6fa5',
};

export const player = {
  sport: SportTypes.NBA,
  id: 30107,
  firstName: 'Imani',
  lastName: 'Chen-Reyes',
  avatar: 'player30107',
  backgroundColor: '#b5432c',
};

/**
 * The id is a string here, while those of team and player are numbers.
 */
export const user = { id: '1001', userName: 'mara', avatarKey: 'mara' };

/** What the signed-in user would hold of the team and the player. */
export const passMap = {
  [`Team_${SportTypes.NBA}_202`]: { entityAvatar: 'passteam', nickname: 'My Herons' },
};

export const emojiId = '77a21946b8d82a2fea4c63c9c69975c9';
