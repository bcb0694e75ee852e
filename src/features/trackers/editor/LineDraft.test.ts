/*
 * Drives the draft through its own methods against a small made-up info record, with fake timers
 * so that a slide stays pending until a test lands it or drops it. The cases follow the order of
 * the editor: entity type, subject, stat, then slider or team, then the finished line. Their
 * numbers pin down how a start value is rounded and when a slide counts.
 */
import type { StatTrackerEditorInfo } from '@/api/records/stats';
import { LineDraft } from './LineDraft';

jest.useFakeTimers();

const teams = {
  awayTeamId: 1,
  homeTeamId: 2,
  awayTeam: { id: 1, key: 'AWY' },
  homeTeam: { id: 2, key: 'HOM' },
};
const ofGame = (min: number, defaultValueField: string) => ({ Game: { min, max: 30, defaultValueField } });
const info = {
  stats: [
    { statType: 'pts', statFields: ['pts'], entities: { Player: { min: 0, max: 60 } } },
    { statType: 'ra', statFields: ['reb', 'ast'], entities: { Player: { min: 0, max: 60 } } },
    { statType: 'spread', isTeamSelection: true, isSpread: true, entities: ofGame(-30, 'spread') },
    { statType: 'total', entities: ofGame(1, 'total') },
    { statType: 'win', isTeamSelection: true, isMoneyline: true, entities: ofGame(-30, 'spread') },
  ],
  games: [
    { id: 7, ...teams, spread: -3.5 },
    { id: 8, ...teams },
  ],
} as unknown as StatTrackerEditorInfo;
const player = { id: 5, gameId: 7, lastName: 'Okafor', seasonAverages: { pts: 24.3, reb: 2.5, ast: 3.5 } };

/**
 * The type comes first because changing it clears the subject and picks the first stat with a Game
 * entry, here the spread.
 */
function draftOfGame(gameId: number, statType: string) {
  const draft = new LineDraft(info);
  draft.ChooseEntityType('Game');
  draft.ChooseGame(gameId);
  draft.ChooseStat(statType);
  return draft;
}

test('a line has the value at which the slider stands, also before its pause is over', () => {
  const draft = new LineDraft(info);
  draft.ChoosePlayer(player);
  draft.Slide(27);
  expect(draft.statTypeValue).toBe(24.5);
  expect(draft.Finish('under')).toMatchObject({
    key: '5_Player_pts_27.5_7',
    type: 'under',
    entity: player,
    subLabel: 'AWY @ HOM',
    team: null,
  });
});

// 2.5 and 3.5 round to 3 and 4, so the value is 7 + 0.5; rounding their sum of 6 would give 6.5.
// Running the timers shows that the slide to 40 was dropped.
test('a slide does not land on the next stat, whose averages are rounded one by one', () => {
  const draft = new LineDraft(info);
  draft.ChoosePlayer(player);
  draft.Slide(40);
  draft.ChooseStat('ra');
  jest.runAllTimers();
  expect(draft.statTypeValue).toBe(7.5);
});

// Game 7 floors -3.5 to -4 and adds the half point again. Game 8 has no field to read and falls
// back to 0, which the total's range lifts to 1.
test.each([
  ['rounds down', 7, 'spread', -3.5],
  ['is 0 where the range has it', 8, 'spread', 0.5],
  ['is the low end of a range without 0', 8, 'total', 1.5],
])("a game's first value %s", (_, gameId, statType, value) => {
  expect(draftOfGame(gameId, statType).statTypeValue).toBe(value);
});

// The second call gives null because the first one cleared the team.
test.each([
  ['spread', 1, { type: 'awayCover', value: -3.5, displayValue: 3.5, key: '7_Game_spread_-3.5_7_1' }],
  ['spread', 2, { type: 'homeCover', value: -3.5, displayValue: -3.5, team: teams.homeTeam }],
  ['win', 1, { type: 'awayCover', value: -0.5, displayValue: -0.5, isMoneyline: true }],
])('a %s line needs its team, here %s, each time', (statType, teamId, line) => {
  const draft = draftOfGame(7, statType);
  draft.ChooseTeam(teamId);
  expect(draft.Finish('over')).toMatchObject(line);
  expect(draft.Finish('over')).toBeNull();
});
