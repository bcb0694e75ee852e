/*
 * Draws one paragraph by turning each inline item into its own text element inside a shared one.
 * The emoji size is settled once for the whole paragraph before any item is drawn. In a text-only
 * document the paragraphs sit inside one outer text, so each after the first begins with a line
 * break.
 */
import { memo } from 'react';
import type { InlineItem } from '@/api/records/documents';
import { InlineTypes } from '@/constants/SharedConstants';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { type EmojiForm, InlineEmoji } from './InlineEmoji';
import { KivoLink } from './KivoLink';
import { Link } from './Link';
import { Mention } from './Mention';
import type { NodeProps } from './richContentSlots';

/** Up to three emojis with nothing beside them are the message, and are shown large. */
function emojiFormOf(items: readonly InlineItem[], interactive: boolean, type?: TextType): EmojiForm {
  // `every` also holds for an empty paragraph, which then counts as large but has no emoji to
  // show.
  if (interactive && items.length <= 3 && items.every((item) => item.type === InlineTypes.Emoji)) {
    return items.length === 3 ? 'medium' : 'large';
  }
  return type === 'label' ? 'label' : 'small';
}

export const Paragraph = memo(function Paragraph(props: NodeProps<'Paragraph'>) {
  const { node, index, isTextOnly, type, bold, color, interactive = true, numberOfLines = null } = props;
  // A paragraph without children draws as an empty text.
  const items = node.children ?? [];
  const form = emojiFormOf(items, interactive, type);
  const shared = { type, interactive };

  const draw = (item: InlineItem, place: number) => {
    switch (item.type) {
      case InlineTypes.Text:
        return (
          <KivoText key={place} type={type} bold={bold} color={color} numberOfLines={null}>
            {item.text}
          </KivoText>
        );
      case InlineTypes.Emoji:
        // Emojis and mentions bring their own leading space unless they come first; texts and
        // links are drawn as they are.
        return <InlineEmoji key={place} emojiId={item.emojiId} form={form} spaced={place > 0} />;
      case InlineTypes.Mention:
        return (
          <Mention
            key={place}
            {...shared}
            userName={item.name}
            mentionType={item.mentionType}
            spaced={place > 0}
          />
        );
      case InlineTypes.KivoLink:
        return <KivoLink key={place} {...shared} path={item.path} display={item.display} />;
      case InlineTypes.Link:
        return <Link key={place} {...shared} path={item.path} />;
      // An item of an unknown type is left out, and its neighbours still show.
      default:
        return null;
    }
  };

  return (
    // Inside one text the limit is that text's: with one of its own, a browser would break the flow here.
    <KivoText type={type} color={color} numberOfLines={isTextOnly ? null : numberOfLines}>
      {isTextOnly && index > 0 && '\n'}
      {items.map(draw)}
    </KivoText>
  );
});
