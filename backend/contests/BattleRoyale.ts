/*
 * Keeps the entries of a single contest in one map from account to quad code, and builds from it
 * what a client shows on the entry screen. Starting a quad, joining one and going solo all end in
 * enter, which takes the fee and enforces that a solo entry is final. A quad has no record of its
 * own: it exists as long as some entrant holds its code, and its members are found by searching
 * the map.
 */
import type { BattleRoyaleEntryInfo } from '../../src/api/records/contests';
import { BattleRoyaleUserEntryTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Fans } from '../comments/Fans';
import { Balances } from '../currency/Balances';
import { Random } from '../Random';
import { seeded } from '../seeded';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { ordinal } from '../wording';

const fee = 50;
const quadSize = 4;
const title = 'Weekend Battle Royale';
/**
 * I, O, 0 and 1 are left out, being easy to confuse. The letters are all capitals, which is why
 * joinQuad can raise what was typed to upper case before comparing.
 */
const codeSigns = [...'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'];

const terms = {
  zibPrizes: [2000, 800, 300].map((prizeAmount, index) => ({ prizeAmount, rankDisplay: ordinal(index + 1) })),
  zibEntry: String(fee),
  zibEntryHeader: 'Entry fee',
  zibEntryDetails: 'Paid once. Changing your quad is free.',
};

const entryTypeInfoMap = {
  Default: {
    modalProps: {
      ...terms,
      header: 'Enter solo',
      text: 'You will be drawn into a quad. This cannot be undone.',
    },
  },
  Custom: {
    modalProps: {
      ...terms,
      sections: [
        {
          type: 'joinQuad',
          title: 'Join a quad',
          subtitle: 'Ask a friend for its code.',
          buttonText: 'Join',
        },
        {
          type: 'createQuad',
          title: 'Start a quad',
          subtitle: 'Invite three friends.',
          buttonText: 'Create',
        },
      ],
    },
  },
};

/** Who has entered the one battle royale, alone or in a quad. It is never played. */
export class BattleRoyale {
  private readonly world: World;
  /** The code of each entrant's quad; null in the default pool. */
  private readonly entrants = new Map<Account | undefined, string | null>();
  private readonly random = new Random(seeded.battleRoyale.id);

  constructor(world: World) {
    this.world = world;
    const { openQuad, fullQuad } = seeded.battleRoyale;
    // Of these six fans the first four fill one quad and the last two start the other, which
    // leaves two places in it.
    const fans = world.of(Fans).all.slice(0, quadSize + 2);
    for (const [index, fan] of fans.entries()) this.entrants.set(fan, index < quadSize ? fullQuad : openQuad);
  }

  infoOf(account: Account | undefined): BattleRoyaleEntryInfo {
    // Three cases matter here: undefined means not entered, null means solo, and a string is a
    // quad's code. Hence the strict comparison with null for solo below.
    const code = this.entrants.get(account);
    const { Default, Custom } = BattleRoyaleUserEntryTypes;
    return {
      ...{ active: true, battleRoyaleId: seeded.battleRoyale.id, title, entryTypeInfoMap },
      zibEntryDisplay: String(fee),
      options: [
        { type: Default, label: 'Solo', icon: 'user', isEntered: code === null },
        { type: Custom, label: 'Quad', icon: 'peopleGroup', isEntered: Boolean(code) },
      ],
      enteredCode: code ?? undefined,
      enteredUserNamesInQuad: code ? this.membersOf(code) : undefined,
      disclaimer: 'One entry for each person. A solo entry cannot be changed.',
    };
  }

  createQuad(account: Account): string {
    // Taking six from a shuffled list means that no sign occurs twice in a code.
    const code = this.random.shuffled(codeSigns).slice(0, 6).join('');
    this.enter(account, code);
    return code;
  }

  joinQuad(account: Account, typed: string): void {
    const code = typed.toUpperCase();
    const { length } = this.membersOf(code);
    if (length === 0) throw new Refusal(400, 'No quad has that code.');
    // Someone who is already in the full quad may send its code again without being refused.
    if (length >= quadSize && this.entrants.get(account) !== code)
      throw new Refusal(400, 'That quad is full.');
    this.enter(account, code);
  }

  enter(account: Account, code: string | null): void {
    // The order counts: a solo entrant is turned away before any booking, and the fee is booked
    // before the entry is stored, so a booking that throws leaves no entry. Whoever moves from one
    // quad to another is in the map already and pays nothing.
    if (this.entrants.get(account) === null) throw new Refusal(400, 'You have entered already.');
    if (!this.entrants.has(account)) this.world.of(Balances).book(account, -fee, `${title} entry`);
    this.entrants.set(account, code);
  }

  private membersOf(code: string) {
    return [...this.entrants].flatMap(([account, own]) =>
      account && own === code ? { userName: account.user.userName } : [],
    );
  }
}
