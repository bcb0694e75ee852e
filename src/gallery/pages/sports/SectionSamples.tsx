/*
 * Hands one ready-made page to ContentDisplay, with a ranking section followed by a section of
 * posts. The page is built once when the module loads, so the component keeps no state of its own.
 */
import { range } from 'es-toolkit';
import { StyleSheet } from 'react-native';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { Samples, Section } from '@/gallery/Sample';
import { longText, player, team } from '@/gallery/sampleData';
import { ContentDisplay } from '@/shared/contentDisplay/ContentDisplay';
import type { PreparedContent } from '@/shared/contentDisplay/ContentDisplayTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Fields shared by both posts, which add their own id and text. Only the first also gets a comment
 * count and an avatar.
 */
const post = { postId: 5001_0000, sport: SportTypes.NBA, createdAt: '2025-03-01T18:00:00Z' };

/**
 * Ranking rows run from rank 1 with value 9 down to rank 7 with 9 - 6 * 1.5 = 0, so a zero is
 * drawn too. That last row is also the one without a team avatar.
 */
const page: PreparedContent = {
  items: [
    {
      entityType: ActivityEntities.Ranking,
      header: 'Power ranking',
      secondaryHeader: 'This week',
      sport: SportTypes.NBA,
      content: range(7).map((index) => ({
        ...player,
        playerBoxScoreId: 5001_51 + index,
        rank: index + 1,
        value: 9 - index * 1.5,
        teamAvatar: index < 6 ? team.avatar : null,
      })),
    },
    {
      entityType: ActivityEntities.Post,
      header: 'Posts',
      content: [
        {
          ...post,
          id: 1,
          display: longText,
          commentCount: 1500,
          avatarSource: 'assets/groups/default/medium/kivo.webp',
        },
        { ...post, id: 2, display: 'Who have you got?' },
      ],
    },
  ],
};

export function SectionSamples() {
  return (
    <Samples>
      <Section title="Sections that draw rows of their own">
        <ContentDisplay item={page} style={styles.edgeToEdge} />
      </Section>
    </Samples>
  );
}

/**
 * The negative margin takes back ScreenPadding on both sides.
 */
const styles = StyleSheet.create({
  edgeToEdge: { flexGrow: 1, width: '100%', marginHorizontal: -StyleConstants.ScreenPadding },
});
