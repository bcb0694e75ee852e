/*
 * Fills the world with chats at the start: the written ones first, then small talk made from the
 * list of fans. One loop in `seedChats` creates each chat, joins its members, stores its lines
 * from oldest to newest, and last sets how the chat stands for mara. Times are counted backwards
 * in minutes from now. The first chat also gets a long generated past before its written lines.
 * The names used must belong to existing accounts, because the lookup does not check them.
 */
import { RoutingTypes } from '../../src/constants/LinkIds';
import type { Account } from '../accounts/Account';
import { Fans } from '../comments/Fans';
import { linkTo } from '../links';
import { Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import type { Chat } from './Chat';
import { Chats } from './Chats';
import { exchanges } from './seedLines';

interface SeedLine {
  by: string;
  text: string;
  /** Answers the message so many lines above. */
  answers?: number;
  upvoters?: string[];
  /** The answer to a press on it. */
  whenPressed?: string;
}

/**
 * Fields that `seedChats` does not take out by name, such as `name`, `label` and `alert`, become
 * the chat's details as they are.
 */
interface SeedChat extends Partial<Chat['details']> {
  /** The creator first. */
  members: string[];
  /** Since its last message. */
  minutesAgo: number;
  /**
   * Oldest first, one minute apart, with at least one line, since the chat's own time is taken
   * from the first.
   */
  lines: SeedLine[];
  /** For mara. */
  state?: 'request' | 'unseen' | 'muted';
}

const minuteMs = 60_000;
const longChatSize = 2000;

const { sport, liveGame, playId } = seeded;
const say = (by: string, text: string, more?: Partial<SeedLine>): SeedLine => ({ by, text, ...more });

/** In the order of `seeded.chats`. */
const seeds: SeedChat[] = [
  {
    members: ['mara', 'theo'],
    minutesAgo: 4,
    state: 'unseen',
    lines: [
      say('mara', 'Tip-off in ten. Tell me you’re not watching hockey'),
      say('theo', 'Two screens. I’m a professional', { upvoters: ['mara'] }),
      say('mara', linkTo(RoutingTypes.Play, playId, sport)),
      say('theo', 'Saw it. It’s going to be a long night'),
      say('theo', 'Loser buys on Saturday?', { answers: 4 }),
    ],
  },
  {
    name: 'Section 114',
    members: ['mara', 'theo', 'benchmob', 'row_zz', 'jojo', 'uncle_lou', 'awaydayamy'],
    minutesAgo: 26,
    lines: [
      say('mara', 'Roll call for Saturday. Who’s in?'),
      say('hottakehal', 'Not until they fire the coach. I’m out, of this chat too'),
      say('benchmob', 'In'),
      say('benchmob', 'And I’m bringing the drum', { upvoters: ['jojo', 'row_zz', 'hottakehal', 'theo'] }),
      say('uncle_lou', 'Thirty-one years in that seat and I’ve never needed a drum', { answers: 1 }),
      say('jojo', `Tonight first\n${linkTo(RoutingTypes.Game, liveGame.gameId, sport)}`),
      say('mara', '@row_zz you still have my scarf', { upvoters: ['jojo'] }),
      say('row_zz', 'It’s a lucky scarf now. It stays until we lose'),
    ],
  },
  {
    members: ['zonedefense', 'mara', 'theo', 'ines'],
    minutesAgo: 190,
    state: 'muted',
    lines: [
      say('zonedefense', 'Draft is Sunday at six. No autopicks this year'),
      say('ines', 'That was one time'),
      say('theo', 'It took three goalies', { upvoters: ['zonedefense', 'mara'] }),
      say('mara', 'I’ll bring the board'),
    ],
  },
  {
    members: ['admin', 'mara'],
    label: 'Staff',
    alert: 'Kivo staff will never ask for your password or a confirmation code.',
    minutesAgo: 1500,
    lines: [
      say('admin', 'Welcome to messages! Chats from people you don’t know wait among your requests.'),
      say('admin', 'Press here for a tip', {
        whenPressed: 'Drag a conversation to the left to see when each message was sent.',
      }),
    ],
  },
  {
    members: ['hottakehal', 'mara'],
    minutesAgo: 48,
    state: 'request',
    lines: [say('hottakehal', 'Saw your comment about the bench. Wrong, and I have a spreadsheet')],
  },
  {
    name: 'Away day bus',
    members: ['awaydayamy', 'mara', 'kenji.k', 'nightshiftnico'],
    minutesAgo: 600,
    state: 'request',
    lines: [
      say('awaydayamy', 'Two seats left on the bus. Leaves at nine sharp'),
      say('kenji.k', 'Sharp, Nico'),
    ],
  },
];

/** A short exchange with each of mara's regulars, and with some of theo's and ines's. */
function smallTalk(fans: readonly Account[]): SeedChat[] {
  // This fan already has a written chat with mara, the request, and would otherwise get a second
  // one.
  const names = fans.map(({ user }) => user.userName).filter((name) => name !== 'hottakehal');
  // The fan stands first and so both creates the chat and speaks first. The last two pairs need at
  // least two names to be left.
  const pairs = [...names.map((fan) => [fan, 'mara']), [names[0], 'theo'], [names[1], 'ines']];
  // The gaps widen with the place: 75 minutes ago, then 475, then 1675. Exchanges are used again
  // from the start when they run out.
  return pairs.map((members, place) => ({
    members,
    minutesAgo: 75 + place ** 2 * 400,
    state: place === 0 ? 'unseen' : undefined,
    lines: linesOf(exchanges[place % exchanges.length], members),
  }));
}

const linesOf = (exchange: readonly string[], names: readonly string[]) =>
  exchange.flatMap((turn, place) => turn.split(' / ').map((text) => say(names[place % 2], text)));

/** Months of exchanges, each as [minutes before the end, line], oldest first. */
function pastOf({ members, lines }: SeedChat, random: Random): [number, SeedLine][] {
  const past: [number, SeedLine][] = [];
  const inTurn = random.shuffled(exchanges);
  // This walks back in time, so `minutes` grows and `past` is newest first until the end. The gap
  // drawn below lies between two exchanges.
  for (let minutes = 0, turn = 0; past.length < longChatSize; turn++) {
    minutes += random.between(30, 900);
    const exchange = linesOf(inTurn[turn % inTurn.length], random.shuffled(members));
    // Reversed because the last line of an exchange is the nearest to now. If three lines start at
    // minute 100, the last gets 100, the middle one 101 and the first 102. Only lines after the
    // first may answer, which keeps an answer within its exchange.
    for (const [place, line] of [...exchange.entries()].reverse()) {
      const upvoters = random.chance(0.06) ? members.filter((name) => name !== line.by) : [];
      past.push([
        minutes++,
        { ...line, upvoters, answers: place > 0 && random.chance(0.05) ? 1 : undefined },
      ]);
    }
  }
  // The written lines count towards the size: with five of them, 1995 are kept. Cutting before the
  // reversal drops the oldest ones.
  return past.slice(0, longChatSize - lines.length).reverse();
}

export function seedChats(world: World): void {
  const chats = world.of(Chats);
  const fans = world.of(Fans).all;
  const accounts = new Map(world.accounts.all.map((account) => [account.user.userName, account]));
  const named = (name: string) => accounts.get(name) as Account;

  for (const seed of [...seeds, ...smallTalk(fans)]) {
    const { members, minutesAgo, lines, state, ...details } = seed;
    // With `minutesAgo` at 4, a line two minutes before the end was sent six minutes ago.
    const timeAt = (minutes: number) => Date.now() - (minutesAgo + minutes) * minuteMs;
    const timed = [
      ...(seed === seeds[0] ? pastOf(seed, new Random(world.seed)) : []),
      ...lines.map((line, place) => [lines.length - 1 - place, line] as const),
    ];
    // `timed` begins with the oldest line, so the chat is created one minute before it. More than
    // two members make it a group.
    const chat = chats.create(named(members[0]), members.length > 2, timeAt(timed[0][0] + 1));
    chat.details = details;
    // Only mara in a request joins as not yet active; the others take part from the start.
    for (const name of members) chat.join(named(name), { isActive: name !== 'mara' || state !== 'request' });

    for (const [minutes, { by, text, answers, upvoters = [], whenPressed }] of timed) {
      // Looked up before the new message is stored, so 1 is the line directly above. Theo's "Loser
      // buys on Saturday?" answers 4 and so reaches "Tip-off in ten".
      const parent = answers ? chat.messages.at(-answers) : undefined;
      const message = chats.store(chat, named(by), text, { time: timeAt(minutes), parent });
      for (const name of upvoters) message.upvoterIds.add(named(name).user.id);
      if (whenPressed) message.interaction = { answer: whenPressed };
    }

    // Mara is missing from the small talk of theo and ines, and nothing is set there.
    const mara = chat.members.get(seeded.users.mara);
    if (mara && state === 'muted') mara.isMuted = true;
    else if (mara && state) chats.tell(chat, mara);
  }
}
