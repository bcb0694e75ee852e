/*
 * Renders small documents made of links through `Content`, to show the card that each link turns
 * into. The documents are built once, when the module loads, and the page just walks over them.
 */
import { Sample, Samples, Section } from '@/gallery/Sample';
import { documentOf, linkTo, words } from '@/gallery/sampleDocuments';
import { Content } from '@/shared/richText/Content';

// The ids are those of the backend's seed.
const play = linkTo('Play', { id: 5001_0005 });

/**
 * The key serves as both the label and the React key, so it has to be unique. The first entry puts
 * text before and after the link; the others hold a link alone.
 */
const cards = Object.entries({
  'play, between paragraphs': documentOf([words('Did you see this?')], [play], [words('Unreal.')]),
  momentum: documentOf([linkTo('Game', { id: 5001, nestedId: 'momentum' })]),
  player: documentOf([linkTo('Player', { id: 30101 })]),
  team: documentOf([linkTo('Team', { id: 301 })]),
  report: documentOf([linkTo('News', { id: 3 })]),
  'search answer': documentOf([linkTo('IntelliSearch', { id: 1 })]),
  badge: documentOf([linkTo('Badge', { id: 1 })]),
  album: documentOf([linkTo('Album', { id: 1 })]),
  'gallery without a cover': documentOf([linkTo('CardAlbum', { id: 1 })]),
  gone: documentOf([linkTo('IntelliSearch', { id: 404 })]),
});

/**
 * Two links in one document, drawn with `isInMessage`; the play is the one from the first card.
 */
const message = documentOf([play], [linkTo('Player', { id: 30102 })]);

export function EmbedSamples() {
  return (
    <Samples>
      <Section title="Link cards">
        {cards.map(([label, content]) => (
          <Sample key={label} label={label} isWide>
            <Content content={content} richContentEnabled />
          </Sample>
        ))}
        <Sample label="in a message" isWide>
          <Content content={message} richContentEnabled isInMessage />
        </Sample>
      </Section>
    </Samples>
  );
}
