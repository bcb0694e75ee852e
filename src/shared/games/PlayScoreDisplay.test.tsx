/*
 * Renders the score line with either a game or a play and checks two things at once: the whole
 * text, and which of its sides come out bold. Boldness is read from the computed style, so the
 * cases hold for what is drawn and not for a prop.
 */
import { render, screen } from '@testing-library/react';
import { SportTypes } from '@/constants/SharedConstants';
import { PlayScoreDisplay } from './PlayScoreDisplay';

const score = { sport: SportTypes.NBA, awayTeamScore: 5, homeTeamScore: 0, awayTeamId: 1, homeTeamId: 2 };
const texts = { awayScoreDisplay: 'MRL', homeScoreDisplay: '' };

test.each([
  ['the leader of a game', { game: score }, '5-0', ['5']],
  [
    'both in a tie',
    { game: { ...score, awayTeamScore: 0, isScheduled: true, display: texts } },
    'MRL @ 0',
    ['MRL', '0'],
  ],
  ['nobody before a game', { game: { ...score, awayTeamScore: 0, isScheduled: true } }, '@', []],
  ['the side that scored', { play: { ...score, teamId: 2, points: 2 } }, '5-0', ['0']],
  ['nobody after a play without points', { play: { ...score, teamId: 2, points: 0 } }, '5-0', []],
])('bold is %s', (_, props, text, bold) => {
  const { container } = render(<PlayScoreDisplay {...props} />);
  expect(container.textContent).toBe(text);
  // The pattern needs at least one word character and nothing else, so neither a separator nor an
  // empty side is counted.
  const shownBold = screen
    .queryAllByText(/^\w+$/)
    .filter((side) => getComputedStyle(side).fontWeight === 'bold');
  expect(shownBold.map((side) => side.textContent)).toEqual(bold);
});
