/*
 * Lets a fan in a chat reply in two steps: tick first sends the answers promised on the previous
 * tick, then looks for fresh last messages and announces a fan as typing. Between ticks the map
 * holds who owes which chat an answer.
 */
import { MessageChannelSocketEvents } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Fans } from '../comments/Fans';
import { Random } from '../Random';
import type { World } from '../World';
import type { Chat } from './Chat';
import { Chats } from './Chats';
import { answers } from './seedLines';

/** The seed's last words wait for no answer. */
const freshMs = 60_000;

/** Fans answer whoever writes to them: they type on one tick and send on the next. */
export class FanAnswers {
  private readonly typing = new Map<Chat, Account>();
  private readonly random: Random;

  constructor(private readonly world: World) {
    this.random = new Random(world.seed);
  }

  tick(): void {
    const chats = this.world.of(Chats);
    // The fan may have left the chat since the last tick.
    for (const [chat, fan] of this.typing) {
      if (chat.members.has(fan.user.id)) chats.post(chat, fan, this.random.pick(answers));
    }
    this.typing.clear();

    for (const chat of chats.byId.values()) {
      const last = chat.messages.at(-1);
      if (!last || Date.now() - Date.parse(last.createdAt) > freshMs) continue;
      const fans = this.world.of(Fans).all.filter(({ user }) => chat.members.has(user.id));
      // While a fan in the chat has the last word nobody answers, so fans do not keep each other
      // talking.
      if (fans.length === 0 || fans.some(({ user }) => user.id === last.userId)) continue;
      const fan = this.random.pick(fans);
      this.typing.set(chat, fan);
      chats.push(chat, MessageChannelSocketEvents.UserTyping, { userId: fan.user.id });
    }
  }
}
