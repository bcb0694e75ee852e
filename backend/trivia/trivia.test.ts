/** @jest-environment node */
import { seeded } from '../seeded';
import { World } from '../World';
import { Trivias } from './Trivias';
import { stateOf, summaryOf } from './triviaRecords';

const id = seeded.trivias.quick;

afterEach(() => jest.restoreAllMocks());

test('a trivia runs by the clock, keeps its answers until each is revealed, and starts again', async () => {
  const world = new World();
  await world.accounts.load();
  const trivias = world.of(Trivias);
  let now = Date.now();
  // Set before the run is opened, so that its phases start on this clock, which moves only in the
  // loop.
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  const run = trivias.open(id);
  const absent = world.accounts.asked(seeded.users.theo);

  // The lobby takes 20 seconds and each of five rounds 4 + 12 + 2 + 8 = 26, so 150 seconds or 75
  // ticks. The limit of 100 stops a run that hangs.
  for (let ticks = 0; !run.isFinished && ticks < 100; ticks++) {
    const isRevealed = stateOf(run).questionOptions?.some((option) => 'isCorrect' in option) ?? false;
    expect(isRevealed).toBe(run.phase === 'Results');
    if (run.phase === 'Answering') {
      expect(summaryOf(run, absent).questions).toHaveLength(run.round - 1);
      expect(run.isOut(absent)).toBe(run.round > 1);
      expect(() => run.answer(absent, run.round - 1, 'a')).toThrow('Time is up');
    }
    now += 2000;
    trivias.tick();
  }
  expect(run.isFinished).toBe(true);
  // Nobody outside the crowd has answered and nobody is listening, so it starts again without the
  // usual wait.
  expect(trivias.open(id).phase).toBe('NotStarted');
});
