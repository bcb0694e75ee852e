import type { ContentDocument, InlineItem } from '../src/api/records/documents';
import { InlineTriggers, InlineTypes, MentionTypes, NodeTypes } from '../src/constants/SharedConstants';

const pieces = /(@[\w.]+|https?:\/\/\S+)/;

/** One paragraph a line, with mentions and web addresses told apart. */
export function toRichText(text: string): ContentDocument {
  return {
    nodes: text.split('\n').map((line) => ({
      type: NodeTypes.Paragraph,
      children: line.split(pieces).filter(Boolean).map(toInline),
    })),
  };
}

export function toPlainText(content: ContentDocument | null | undefined): string {
  return paragraphsOf(content)
    .map((items) => items.map(toText).join(''))
    .join('\n');
}

export function mentionedNames(content: ContentDocument | null | undefined): string[] {
  return paragraphsOf(content)
    .flat()
    .flatMap((item) => (item.type === InlineTypes.Mention ? [item.name] : []));
}

function paragraphsOf(content: ContentDocument | null | undefined) {
  return (content?.nodes ?? []).flatMap((node) =>
    node.type === NodeTypes.Paragraph ? [node.children ?? []] : [],
  );
}

function toText(item: InlineItem): string {
  if (item.type === InlineTypes.Mention) return `${InlineTriggers.Mention}${item.name}`;
  if (item.type === InlineTypes.Text) return item.text;
  return 'path' in item ? item.path : '';
}

function toInline(piece: string): InlineItem {
  if (piece.startsWith('http')) return { type: InlineTypes.Link, path: piece };
  if (!/^@[\w.]/.test(piece)) return { type: InlineTypes.Text, text: piece };
  return { type: InlineTypes.Mention, name: piece.slice(1), mentionType: MentionTypes.User };
}
