/*
 * Shows how Content turns links into embedded cards, with a document per kind of target, then the
 * same inside a message, and finally two play embeds drawn directly. The link samples carry only
 * ids, while the last play is a complete local model. All of it is built at module load and the
 * component keeps no state.
 */
import type { ContentDocument } from '@/api/records/documents';
import { SportTypes } from '@/constants/SharedConstants';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { player, team } from '@/gallery/sampleData';
import { documentOf, linkTo, words } from '@/gallery/sampleDocuments';
import { PlayModel } from '@/models/sports/PlayModel';
import { Content } from '@/shared/richText/Content';
import { PlayEmbed } from '@/shared/richText/embeds/PlayEmbed';

// The ids are those of the backend's seed.
const play = linkTo('Play', { id: 5001_0005 });

/**
 * Most entries hold one link alone in its paragraph; the first sets its link between two
 * paragraphs of text. The rank order is written out as a node because it is not a link. Several
 * entries share game 5001 and differ only in nestedId. Underscores in the ids are digit
 * separators, so 5002_03 is 500203 and 5002_1 is 50021.
 */
const cards = Object.entries<ContentDocument>({
  'play, between paragraphs': documentOf([words('Did you see this?')], [play], [words('Unreal.')]),
  game: documentOf([linkTo('Game', { id: 5001 })]),
  momentum: documentOf([linkTo('Game', { id: 5001, nestedId: 'momentum' })]),
  lineups: documentOf([linkTo('Game', { id: 5162, sport: SportTypes.Soccer, nestedId: 'gamelineup' })]),
  player: documentOf([linkTo('Player', { id: 30101 })]),
  team: documentOf([linkTo('Team', { id: 301 })]),
  performance: documentOf([linkTo('PlayerBoxScore', { id: 5002_03 })]),
  'team performance': documentOf([linkTo('TeamBoxScore', { id: 5002_1 })]),
  report: documentOf([linkTo('News', { id: 3 })]),
  'search answer': documentOf([linkTo('IntelliSearch', { id: 1 })]),
  tracker: documentOf([linkTo('StatTrackerGroup', { id: 5 })]),
  badge: documentOf([linkTo('Badge', { id: 1001_00 })]),
  album: documentOf([linkTo('Album', { id: 1 })]),
  'gallery without a cover': documentOf([linkTo('CardAlbum', { id: 1 })]),
  'rank order': { nodes: [{ type: 'EntityRankOrder', rankOrderId: 1 }] },
  card: documentOf([linkTo('Card', { id: 1_000_001 })]),
  pass: documentOf([linkTo('UserPass', { id: 1 })]),
  gone: documentOf([linkTo('IntelliSearch', { id: 404 })]),
});

/**
 * Two links in separate paragraphs, so the message sample covers more than one card in a row.
 */
const message = documentOf([play], [linkTo('Player', { id: 30102 })]);

/**
 * Built by hand so that the display flags are certain to be set, whatever the backend holds. The
 * same model feeds both the full and the compact embed, so the two differ by the isCompact prop
 * alone.
 */
const playOnFire = new PlayModel({
  id: 1,
  sport: player.sport,
  label: 'Wins it from half court',
  value: 9,
  awayTeamScore: 101,
  homeTeamScore: 102,
  primaryPlayer: player,
  team,
  display: { isOnFire: true, isEmphasized: true },
});

/**
 * The link samples all pass richContentEnabled; the message sample adds isInMessage to it.
 * PlayEmbed is used directly at the end, without a document around it.
 */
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
        <Sample label="a play on fire, and compact" isWide>
          <PlayEmbed play={playOnFire} />
          <PlayEmbed play={playOnFire} isCompact />
        </Sample>
      </Section>
    </Samples>
  );
}
