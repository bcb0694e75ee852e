/*
 * Renders rich text documents through Content: mixed inline items, shortened previews, links of
 * the known routing types, runs of emojis, and documents that are missing or malformed. The
 * documents are built once at module load, and the only state decides whether the last sample
 * shows a broken document or a sound one.
 */
import { useState } from 'react';
import type { ContentDocument, InlineItem } from '@/api/records/documents';
import { InlineTypes, MentionTypes, NodeTypes } from '@/constants/SharedConstants';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { emojiId, longText } from '@/gallery/sampleData';
import { documentOf, linkTo, words } from '@/gallery/sampleDocuments';
import { NestedRoutingTypes, RoutingTypes } from '@/navigation/links/RoutingTypes';
import { Content } from '@/shared/richText/Content';
import { TextButton } from '@/ui/buttons/TextButton';

const emoji: InlineItem = { type: InlineTypes.Emoji, emojiId };

/**
 * Each array is one paragraph, which gives the three-line sample paragraphs to cut across. Items
 * are joined without added space, so the words carry their own blanks, as in ' owes' after a
 * mention.
 */
const everyItem = documentOf(
  [
    words('Called it yesterday,'),
    { type: InlineTypes.Mention, name: 'mara', mentionType: MentionTypes.User },
    words(' owes'),
    { type: InlineTypes.Mention, name: 'all', mentionType: MentionTypes.Group },
    words(' of us a coffee'),
    emoji,
    emoji,
    words(' Just look at this '),
    linkTo(RoutingTypes.Play, { id: 5001_0005 }),
    words('.'),
  ],
  [
    words('More at '),
    { type: InlineTypes.Link, path: 'https://example.com/a/long/way/down/to/the/story/of/the/night' },
  ],
  [words(longText)],
);

/**
 * Derived from the routing tables, so a newly added type shows up without an edit here. The extra
 * 1 adds a numeric nestedId beside the named ones. The flatMap puts a separator after each link
 * and slice drops the last: three links would give six items, then five.
 */
const everyLink = documentOf(
  [
    ...Object.values(RoutingTypes).map((type) => linkTo(type, { id: 1, userName: 'mara', page: 'rules' })),
    ...[...Object.values(NestedRoutingTypes), 1].map((nestedId) =>
      linkTo(RoutingTypes.Game, { id: 5001, nestedId }),
    ),
  ]
    .flatMap((link) => [link, words(' · ')])
    .slice(0, -1),
);

const sound = documentOf([words('Nothing is wrong with this one.')]);
/**
 * A null child violates the document type, hence the cast through unknown.
 */
const broken = { nodes: [{ type: NodeTypes.Paragraph, children: [null] }] } as unknown as ContentDocument;
/**
 * The unfamiliar node comes first and a sound paragraph follows, so one can see whether the
 * remaining content is still drawn. The fallback to an empty list is there because nodes may be
 * absent.
 */
const tooNew = { nodes: [{ type: 'Hologram' }, ...(sound.nodes ?? [])] } as ContentDocument;

/**
 * The emoji samples repeat the same item object one to four times in a single paragraph, with no
 * words beside it.
 */
export function DocumentSamples() {
  // Toggling swaps the content of the same Content element and does not remount it, because
  // neither its position nor a key changes. That is what the sample exercises: whatever Content
  // remembers from the broken document is still there when the sound one arrives.
  const [isBroken, setIsBroken] = useState(false);
  return (
    <Samples>
      <Section title="Text">
        <Sample label="every inline item" isWide>
          <Content content={everyItem} type="comment" />
        </Sample>
        <Sample label="a preview of one line" isWide>
          <Content content={everyItem} type="label" color="secondary" numberOfLines={1} interactive={false} />
        </Sample>
        <Sample label="three lines, across paragraphs" isWide>
          <Content content={everyItem} numberOfLines={3} />
        </Sample>
        <Sample label="every kind of link" isWide>
          <Content content={everyLink} />
        </Sample>
      </Section>
      <Section title="Emojis alone">
        {[1, 2, 3, 4].map((count) => (
          <Sample key={count} label={String(count)}>
            <Content content={documentOf(Array(count).fill(emoji))} />
          </Sample>
        ))}
      </Section>
      <Section title="What cannot be drawn">
        <Sample label="deleted" isWide>
          <Content content={null} />
        </Sample>
        <Sample label="with a node of a newer app" isWide>
          <Content content={tooNew} />
        </Sample>
        <Sample label="broken, and the next document in its place" isWide>
          <Content content={isBroken ? broken : sound} />
          <TextButton text={isBroken ? 'Mend it' : 'Break it'} onPress={() => setIsBroken(!isBroken)} />
        </Sample>
      </Section>
    </Samples>
  );
}
