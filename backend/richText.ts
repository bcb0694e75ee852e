import type { ContentDocument, InlineItem } from '../src/api/records/documents';
import { InlineTriggers, InlineTypes, MentionTypes, NodeTypes } from '../src/constants/SharedConstants';
import type { Accounts } from './accounts/Accounts';
import { everybody, nameSigns } from './accounts/userNames';
import { emojisById, emojisByName } from './emojis/knownEmojis';
import { localSite, ownPathOf } from './links';
import { listOf } from './listOf';

/** An address without the punctuation after it, or a word that begins with a trigger. */
const pieces = new RegExp(
  String.raw`(https?:\/\/\S*[^\s.,;:!?\)]|(?<!\S)@${nameSigns.source}|(?<!\S):[\p{L}\p{N}_+\-]+)`,
  'v',
);

/** What a mention may be if nobody has the longer name: the emoji, hyphen or other script behind it is the sentence's. */
const shorterMentions = [/^@[\p{L}\p{M}\p{N}._\-]+(?<![.\-])/v, /^@[\w.\p{Script=Latin}\p{M}]+(?<!\.)/v];

/** Clients put a space before these by themselves. */
const isSpaced = (item?: InlineItem) =>
  item?.type === InlineTypes.Mention || item?.type === InlineTypes.Emoji;

/**
 * One paragraph a line, with mentions, emojis, our own links and other addresses told apart. What people write needs the
 * `accounts`, which know where a name ends, and how its holder writes it.
 */
export function toRichText(text: string, accounts?: Accounts): ContentDocument {
  const toNode = (line: string) => ({ type: NodeTypes.Paragraph, children: toItems(line, accounts) });
  return { nodes: text.split('\n').map(toNode) };
}

/** What to write in order to get the document. `site` begins the addresses of our own links. */
export function toPlainText(content: ContentDocument | null | undefined, site = localSite): string {
  const toLine = (items: readonly InlineItem[]) =>
    items.map((item, index) => (index > 0 && isSpaced(item) ? ' ' : '') + toText(item, site)).join('');
  return paragraphsOf(content).map(toLine).join('\n');
}

/** A text as one line for a list or a toast, without our own links and the emojis that are no character. */
export function toPreview(text: string): string {
  const toWords = (piece: string) => {
    const item = toSpecial(piece);
    if (item?.type === InlineTypes.Emoji) return emojisById.get(item.emojiId)?.unicode ?? '';
    return item?.type === InlineTypes.KivoLink ? '' : piece;
  };
  const words = text.split(pieces).map((piece, index) => (index % 2 ? toWords(piece) : piece));
  return words.join('').trim().replace(/\s+/g, ' ');
}

export function mentionedNames(content: ContentDocument | null | undefined): string[] {
  return paragraphsOf(content)
    .flat()
    .flatMap((item) => (item.type === InlineTypes.Mention ? [item.name] : []));
}

function paragraphsOf(content: ContentDocument | null | undefined) {
  return listOf(content?.nodes).flatMap((node) =>
    node.type === NodeTypes.Paragraph ? [listOf(node.children)] : [],
  );
}

function toItems(line: string, accounts?: Accounts): InlineItem[] {
  // What the pattern has found stands at the odd places.
  const found = line.trim().split(pieces);
  for (let index = 1; index < found.length; index += 2) {
    const piece = found[index];
    let meant = piece;
    for (const shorter of shorterMentions) {
      const [start] = shorter.exec(meant) ?? [meant];
      if (accounts && start !== meant && !accounts.findByName(meant.slice(1))) meant = start;
    }
    found.splice(index, 2, meant, piece.slice(meant.length) + found[index + 1]);
  }
  const items = found.map(
    (piece, index): InlineItem =>
      (index % 2 && toSpecial(piece, accounts)) || { type: InlineTypes.Text, text: piece },
  );
  return items.flatMap((item, index): InlineItem[] => {
    if (item.type !== InlineTypes.Text) return [item];
    const text = isSpaced(items[index + 1]) ? item.text.trimEnd() : item.text;
    return text ? [{ ...item, text }] : [];
  });
}

function toSpecial(piece: string, accounts?: Accounts): InlineItem | undefined {
  const name = piece.slice(1).normalize();
  if (piece.startsWith(InlineTriggers.Mention)) {
    return {
      type: InlineTypes.Mention,
      name: accounts?.findByName(name)?.user.userName ?? name,
      mentionType: name === everybody ? MentionTypes.Group : MentionTypes.User,
    };
  }
  if (piece.startsWith(InlineTriggers.Emoji)) {
    const emoji = emojisByName.get(name);
    return emoji && { type: InlineTypes.Emoji, emojiId: emoji.id };
  }
  const path = ownPathOf(piece);
  return path ? { type: InlineTypes.KivoLink, path } : { type: InlineTypes.Link, path: piece };
}

function toText(item: InlineItem, site: string): string {
  switch (item.type) {
    case InlineTypes.Text:
      return item.text;
    case InlineTypes.Mention:
      return InlineTriggers.Mention + item.name;
    case InlineTypes.Emoji:
      return InlineTriggers.Emoji + (emojisById.get(item.emojiId)?.name ?? '');
    case InlineTypes.KivoLink:
      return site + item.path;
    case InlineTypes.Link:
      return item.path;
  }
}
