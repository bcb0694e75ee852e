/*
 * Toggles a player's follow for callers that have no favourite button.
 */
import { FollowTypes } from '@/constants/SharedConstants';
import { type FollowWish, toggleFollow } from './toggleFollow';

export const togglePlayerFollow = (wish: Omit<FollowWish, 'followType'>) =>
  toggleFollow({ ...wish, followType: FollowTypes.Player });
