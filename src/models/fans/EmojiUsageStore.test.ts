/*
 * Follows one play through toggles, and checks the returned flag, the counts and the recorded
 * reaction together. The play starts with three fire reactions, one of them the user's.
 */
import { SportTypes } from '@/constants/SharedConstants';
import { PlayStore } from '@/models/sports/PlayStore';
import { EmojiUsageStore } from './EmojiUsageStore';

it('keeps one reaction of the user for each item', () => {
  const emojis = [{ emojiId: 'fire', count: 3 }];
  const [play] = PlayStore.Process({
    registrationId: 1,
    items: [{ id: 1, sport: SportTypes.NBA, emojis }],
    emojiUsages: [{ playId: 1, emojiId: 'fire' }, { emojiId: 'of no play' }],
  });
  const toggle = (emojiId: string, playId = 1) => [
    EmojiUsageStore.ToggleEmojiOnPlay({ playId, emojiId }),
    play.emojis?.map((emoji) => `${emoji.emojiId}${emoji.count}`).join(' '),
    PlayStore.emojiUsages[playId],
  ];

  expect(toggle('wow')).toEqual([true, 'fire2 wow1', 'wow']);
  expect(toggle('wow')).toEqual([false, 'fire2', undefined]);
  expect(toggle('fire')).toEqual([true, 'fire3', 'fire']);
  // Play 99 is not held, so the reaction is recorded but no count moves.
  expect(toggle('fire', 99)).toEqual([true, 'fire3', 'fire']);

  EmojiUsageStore.Clear();
  expect(PlayStore.emojiUsages).toEqual({});
  // After Clear the earlier fire is no longer known as the user's, so the count rises from 3 to 4.
  expect(toggle('fire')).toEqual([true, 'fire4', 'fire']);
});
