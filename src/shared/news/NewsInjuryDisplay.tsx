/*
 * Shows an injury report as a change from the previous status to the new one, with any notes
 * below. The old status is forced to the secondary colour, so that the new one stands out, and
 * only the new one names the body part.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { PlayerInjuryStatusText } from '@/shared/people/PlayerInjuryStatusText';
import { KivoText } from '@/ui/text/KivoText';
import { NewsChange } from './NewsChange';
import type { NewsDisplayProps } from './NewsDisplayProps';
import { NewsLayout } from './NewsLayout';

export const NewsInjuryDisplay = observer(function NewsInjuryDisplay(props: NewsDisplayProps<'Injury'>) {
  const { news, interactive, isCompact } = props;
  const { previousInjuryStatus, injuryStatus, injuryBodyPart, injuryNotes } = news.content ?? {};
  // The change is drawn even if content is missing. Notes are left out when compact; in a row they
  // are toned down but not cut, so long notes make the row taller.
  return (
    <NewsLayout {...props}>
      <NewsChange
        from={
          <PlayerInjuryStatusText
            injuryStatus={previousInjuryStatus}
            colorOverride="secondary"
            type="default"
          />
        }
        to={
          <PlayerInjuryStatusText
            injuryStatus={injuryStatus}
            injuryBodyPart={injuryBodyPart}
            type="default"
          />
        }
      />
      {injuryNotes && !isCompact ? (
        <KivoText
          type={interactive ? 'default' : 'label'}
          color={interactive ? 'default' : 'secondary'}
          numberOfLines={null}
          style={styles.notes}
        >
          {injuryNotes}
        </KivoText>
      ) : null}
    </NewsLayout>
  );
});

const styles = StyleSheet.create({ notes: { marginTop: 2 } });
