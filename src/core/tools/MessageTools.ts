import { visibleText } from './visibleText';

interface ChannelNameOptions {
  /** Group chats may have one. */
  name?: string | null;
  users: readonly { id: string | number; userName: string }[];
  /** The signed-in user, who needs no telling that they take part. */
  userId: string | number;
}

export class MessageTools {
  static GetChannelName({ name, users, userId }: ChannelNameOptions): string {
    if (name && visibleText(name)) return name;
    const others = users.filter((user) => user.id !== userId);
    return (others.length ? others : users).map((user) => user.userName).join(', ');
  }
}
