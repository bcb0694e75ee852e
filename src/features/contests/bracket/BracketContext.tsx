/*
 * Draws one line of status for a bracket: an icon or the user's avatar, the time left or Closed,
 * the number of entries, and the scores at the far end. The current time comes from a context, so
 * the remaining time is worked out anew whenever that context changes.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BracketEntryInfo, BracketRecord } from '@/api/records/contests';
import { closesIn } from '@/core/tools/closesIn';
import { StringTools } from '@/core/tools/StringTools';
import { Icon } from '@/ui/icons/Icon';
import { TimeContext } from '@/ui/TimeContext';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { BracketScoreInfo } from './BracketScoreInfo';
import { OwnAvatar } from './OwnAvatar';

interface BracketContextProps extends Pick<BracketEntryInfo, 'scoreInfos'> {
  bracket: BracketRecord;
}

/** The line under a bracket's button: how long it is open, how many have entered, and the user's scores. */
export function BracketContext({
  bracket: { isLocked, startsAt, numEntries },
  scoreInfos,
}: BracketContextProps) {
  const { secondaryTextColor } = useContext(ThemeContext);
  const { now } = useContext(TimeContext);
  // A locked bracket reads Closed whatever its start time. Zero or unknown entries drop the
  // bullet, the number and the icon together. The ternaries matter there: with && a count of 0
  // would itself be rendered, and React Native does not accept a number outside a text.
  return (
    <View style={styles.line}>
      {isLocked ? <Icon name="lock" size={14} fill={secondaryTextColor} /> : <OwnAvatar />}
      <KivoText color="secondary" style={styles.text}>
        {isLocked ? 'Closed' : closesIn(startsAt, now)}
        {numEntries ? StyleConstants.BulletSpaced + StringTools.GetNumberAbbreviation(numEntries) : null}
      </KivoText>
      {numEntries ? <Icon name="peopleGroup" size={14} fill={secondaryTextColor} /> : null}
      <BracketScoreInfo scoreInfos={scoreInfos} style={styles.scores} />
    </View>
  );
}

/**
 * The automatic margin takes up the free space and pushes the scores to the right edge.
 */
const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, gap: 4, marginTop: StyleConstants.VerticalItemPadding / 2 },
  text: { flexShrink: 1 },
  scores: { marginLeft: 'auto' },
});
