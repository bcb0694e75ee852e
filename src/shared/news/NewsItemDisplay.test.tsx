/*
 * Renders news items and matches the text of the whole document. The table covers the known types
 * on their page and one unknown type. The last test follows a row through a change of its model,
 * then turns it into the page.
 */
import { act, render } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { NewsRecord } from '@/api/records/news';
import { SportTypes } from '@/constants/SharedConstants';
import { fillSlots, type Slots } from '@/core/slots';
import { NewsModel } from '@/models/sports/NewsModel';
import { NewsItemDisplay } from './NewsItemDisplay';

const sport = SportTypes.NBA;
const team = { id: 1, sport, name: 'Port Alder', key: 'ALD' };
const player = { id: 2, sport, firstName: 'Noor', lastName: 'Okafor' };
/**
 * Text of neighbouring elements runs together without spaces, hence patterns such as "ALDALD".
 */
const shown = () => document.body.textContent;

// An item without player or team is titled "Player", and an injury without a previous status reads
// "Active" before the new one.
test.each<[Partial<NewsRecord>, RegExp]>([
  [{ type: 'General', player, content: { header: 'Big day' } }, /Big day$/],
  [{ type: 'Birthday', player, content: { age: 22 } }, /Okafor.*Happy 22nd Birthday/],
  [
    { type: 'Injury', team, content: { injuryStatus: 'Out', injuryNotes: 'Six weeks' } },
    /^Port AlderActiveOut.*Six weeks/,
  ],
  [{ type: 'Trade', content: { team, shortLabel: 'FA' } }, /^PlayerFAALDNR = not rostered/],
  [{ type: 'Trade', content: { team, previousTeam: team } }, /ALDALD$/],
  [{ type: 'Streak', content: [{ streakDisplay: 'One' }, { streakDisplay: 'Two' }] }, /OneTwo/],
  [{ type: 'Award' as never }, /^Please upgrade the app/],
])('%j reads %s on its page', (fields, text) => {
  render(<NewsItemDisplay news={{ id: 1, ...fields }} interactive />);
  expect(shown()).toMatch(text);
});

test('a row follows its model, and leaves the top performance to the page', async () => {
  fillSlots(() => ({ RichContentComponents: { PlayerPerformance: () => null } }) as unknown as Slots);
  // The promise never settles, so the test depends on the call being made and not on an answer.
  const ask = jest.spyOn(Api.Player, 'GetPlayerBoxScoreLight').mockReturnValue(new Promise(() => {}));
  const news = new NewsModel({ id: 1, type: 'Birthday', content: { age: 30, playerBoxScoreId: 9 } });
  const { rerender } = render(<NewsItemDisplay news={news} />);
  // The observers redraw within act. "Player12" is the fallback title followed directly by the new
  // count.
  act(() => news.update({ commentCount: 12 }));
  expect(shown()).toMatch(/^Player12/);
  expect(ask).not.toHaveBeenCalled();

  await act(async () => rerender(<NewsItemDisplay news={news} interactive />));
  expect(shown()).toMatch(/Top performance/);
  expect(ask).toHaveBeenCalledWith({ playerBoxScoreId: 9 });
});
