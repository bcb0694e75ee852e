/*
 * Shows a trade as a change from one team's logo to another's, inside the common layout. A side
 * without a team gets a short text in a placeholder, and the full interactive form then explains
 * it in a line below.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import { AvatarPlaceholder } from '@/ui/images/AvatarPlaceholder';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { NewsChange } from './NewsChange';
import type { NewsDisplayProps } from './NewsDisplayProps';
import { NewsLayout } from './NewsLayout';

/**
 * Stands in when the item brings no explanation of its own, or an empty one.
 */
const NotRostered =
  'NR = not rostered. This could be a minor league, free agency, suspension, away from team, etc.';

/**
 * Without content both teams are undefined, so both sides read "NR".
 */
export const NewsTradeDisplay = observer(function NewsTradeDisplay(props: NewsDisplayProps<'Trade'>) {
  const { news, interactive, isCompact } = props;
  const { previousTeam, team, shortLabel, explanation, playerBoxScoreId } = news.content ?? {};
  const size = isCompact ? 20 : 36;
  // Only the "from" side passes a label. With no previous team and the label "FA" it reads "FA",
  // while a missing new team reads "NR" whatever the label says.
  const logo = (side?: TeamRecord | null, label?: string) =>
    side ? (
      <TeamImage team={side} size={size} />
    ) : (
      <AvatarPlaceholder size={size}>{label || 'NR'}</AvatarPlaceholder>
    );

  // The explanation is left out when both teams are known, as there is no placeholder to explain.
  return (
    <NewsLayout {...props} playerBoxScoreId={playerBoxScoreId}>
      <NewsChange from={logo(previousTeam, shortLabel)} to={logo(team)} />
      {interactive && !isCompact && !(previousTeam && team) && (
        <KivoText type="label" color="secondary" numberOfLines={4} style={styles.explanation}>
          {explanation || NotRostered}
        </KivoText>
      )}
    </NewsLayout>
  );
});

const styles = StyleSheet.create({ explanation: { marginTop: 6 } });
