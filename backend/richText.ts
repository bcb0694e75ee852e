import { InlineTriggers, InlineTypes, MentionTypes, NodeTypes } from '../src/constants/SharedConstants';

interface Inline {
  type: InlineTypes;
  text?: string;
  name?: string;
  path?: string;
  mentionType?: MentionTypes;
}

/** What clients draw wherever people or the server have written something. */
export type RichText = { nodes: { type: NodeTypes; children: Inline[] }[] };

const pieces = /(@[\w.]+|https?:\/\/\S+)/;

/** One paragraph a line, with mentions and web addresses told apart. */
export function toRichText(text: string): RichText {
  return {
    nodes: text.split('\n').map((line) => ({
      type: NodeTypes.Paragraph,
      children: line.split(pieces).filter(Boolean).map(toInline),
    })),
  };
}

export function toPlainText(content: RichText | null | undefined): string {
  const lines = (content?.nodes ?? []).map(({ children }) =>
    (children ?? [])
      .map(({ text, name, path }) => (name ? `${InlineTriggers.Mention}${name}` : (text ?? path ?? '')))
      .join(''),
  );
  return lines.join('\n');
}

function toInline(piece: string): Inline {
  if (piece.startsWith('http')) return { type: InlineTypes.Link, path: piece };
  if (!/^@[\w.]/.test(piece)) return { type: InlineTypes.Text, text: piece };
  return { type: InlineTypes.Mention, name: piece.slice(1), mentionType: MentionTypes.User };
}
