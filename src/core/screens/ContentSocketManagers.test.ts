/*
 * Sends each manager of a single item the same three pushes, and checks on a model from the real
 * store that only the push with counts changes it.
 */
import { SportTypes } from '@/constants/SharedConstants';
import { IntelliSearchStore } from '@/models/fans/IntelliSearchStore';
import { PostStore } from '@/models/fans/PostStore';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';
import * as Managers from './ContentSocketManagers';

const id = 7;

// The second intelliSearch row gives the id as plain `id`, which takes the fallback for an item
// without a key of its own.
test.each([
  ['play', { playId: id }, Managers.PlaySocketManager, PlayStore],
  ['post', { postId: id }, Managers.PostSocketManager, PostStore],
  ['intelliSearch', { intelliSearchId: id }, Managers.IntelliSearchSocketManager, IntelliSearchStore],
  ['intelliSearch', { id }, Managers.IntelliSearchSocketManager, IntelliSearchStore],
  ['playerBoxScore', { playerBoxScoreId: id }, Managers.PlayerBoxScoreSocketManager, PlayerBoxScoreStore],
  ['teamBoxScore', { teamBoxScoreId: id }, Managers.TeamBoxScoreSocketManager, TeamBoxScoreStore],
])(
  'a count push for a %s changes the shared model, and nothing without counts',
  (field, ids, manager, store) => {
    const record = { id, sport: SportTypes.NBA, emojis: [{ emojiId: 'fire', count: 1 }] };
    const [model] = store.Process({ registrationId: 'screen', items: [record as never] });
    const push = manager.EmojiCountsUpdated as (data: object) => void;

    // Neither a push without the item nor an item without `emojis` says anything of counts, so the
    // count of 1 must outlast both.
    push({});
    push({ [field]: ids });
    expect(model?.emojis).toMatchObject([{ emojiId: 'fire', count: 1 }]);
    push({ [field]: { ...ids, emojis: [{ emojiId: 'fire', count: 5 }] } });
    expect(model?.emojis).toMatchObject([{ emojiId: 'fire', count: 5 }]);
    // Two rows use the same store and id, so each lets go of its registration.
    store.Unregister('screen');
  },
);
