/*
 * Holds the trivias on offer and draws the questions for one playing. Four come from a fixed list
 * and the fifth is built from the teams and players of the directory. Each passes through `ask`,
 * which mixes the options and notes the key of the right one. All chance comes from the Random
 * that is handed in.
 */
import type { TriviaOption } from '../../src/api/records/trivia';
import { RoutingTypes } from '../../src/constants/LinkIds';
import { pathTo } from '../links';
import type { Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';

export interface TriviaSeed {
  /**
   * Also the key of the runs and the live topic, so no two seeds may share one.
   */
  id: number;
  title: string;
  /** From when it is opened to its first question. */
  lobbySeconds: number;
}

export const triviaSeeds: readonly TriviaSeed[] = [
  { id: seeded.trivias.quick, title: 'Halftime Trivia', lobbySeconds: 20 },
  { id: seeded.trivias.evening, title: 'Prime Time Trivia', lobbySeconds: 3 * 3600 },
];

export interface Question {
  text: string;
  options: TriviaOption[];
  /**
   * Kept apart from the options, which carry no mark of their own and can be shown before the
   * answer is out.
   */
  rightKey: string;
}

/** The right answer stands first. */
const knowledge = [
  ['How many players of one basketball team are on the court?', 'Five', 'Six', 'Seven'],
  ['How many points is a touchdown worth?', 'Six', 'Seven', 'Three'],
  ['What are three goals by one player in one game called?', 'A hat trick', 'A triple play', 'A three-peat'],
  ['How high is a basketball rim?', '10 feet', '9 feet', '11 feet'],
  ['In golf, what is two under par on one hole?', 'An eagle', 'A birdie', 'An albatross'],
  ['How many outs are there in one full inning?', 'Six', 'Three', 'Nine'],
  ['How long is a minor penalty in hockey?', 'Two minutes', 'Four minutes', 'Five minutes'],
  ['How far from the goal line is the penalty spot in soccer?', '12 yards', '10 yards', '15 yards'],
  ['How many points does the defense get for a safety?', 'Two', 'One', 'Three'],
  ['How many feet lie between two bases?', '90', '60', '100'],
];

/**
 * The first choice must be the right one. It is found again by identity after the shuffle: if A,
 * B, C come out as C, A, B, then A is at place 1 and the right key is "b". The letters suffice for
 * four choices.
 */
function ask(text: string, choices: Omit<TriviaOption, 'key'>[], random: Random): Question {
  const order = random.shuffled(choices);
  const keyAt = (place: number) => 'abcd'[place];
  const options = order.map((choice, place) => ({ ...choice, key: keyAt(place) }));
  return { text, options, rightKey: keyAt(order.indexOf(choices[0])) };
}

/** Four that any fan may know, and a last one about the league, whose options lead to the teams. */
export function drawQuestions({ directory }: World, random: Random): Question[] {
  const general = random
    .shuffled(knowledge)
    .slice(0, 4)
    .map(([text, ...answers]) =>
      ask(
        text,
        answers.map((display) => ({ display })),
        random,
      ),
    );
  const teams = random.shuffled(directory.teamsOf(seeded.sport)).slice(0, 3);
  // The player is taken from the first team drawn, which makes that team the right answer. The
  // clubs keep the order of the teams, as `ask` needs.
  const star = [...directory.players.values()].find(({ teamId }) => teamId === teams[0].id);
  const clubs = teams.map(({ id, name = '' }) => ({
    display: name,
    url: pathTo(RoutingTypes.Team, id, seeded.sport),
  }));
  return [...general, ask(`Who does ${star?.firstName} ${star?.lastName} play for?`, clubs, random)];
}
