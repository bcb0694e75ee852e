/*
 * Draws one line of a tracker: picture, label, current value, direction, team and target, with a
 * sub-label and progress bar beneath. A single flag decides how much is told. While editing, the
 * value, the live mark and the whole second line are left out, and the green of a met target is
 * held back too, so that no colour gives the state away.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TrackedStat } from '@/api/records/stats';
import { TeamNameAndImage } from '@/shared/entities/TeamNameAndImage';
import { LiveIndicator } from '@/ui/badges/LiveIndicator';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { ProgressBar } from '@/ui/charts/ProgressBar';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface StatTrackerStatDisplayProps {
  stat: TrackedStat;
  /** Only the target, without how it stands. */
  isEditing?: boolean;
  isCondensed?: boolean;
  /**
   * The trash button appears only when this is given, and hands back the whole stat.
   */
  onRemove?: (stat: TrackedStat) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A moneyline has no figure to show, so its target is empty. A team's positive figure gets a plus
 * sign: '3.5' becomes '+3.5', while '-3.5' stays as it is, and so does the '25.5' of a line that
 * is not a team selection. A missing value becomes '', which counts as 0 and so gets no lone plus;
 * text that is no number gives NaN and is also left unchanged.
 */
function targetOf({ isMoneyline, isTeamSelection, displayValue = '' }: TrackedStat) {
  if (isMoneyline) return '';
  return isTeamSelection && Number(displayValue) > 0 ? `+${displayValue}` : displayValue;
}

/** One tracked line: what is tracked, how it stands, and its target. */
export function StatTrackerStatDisplay({
  stat,
  isEditing,
  isCondensed,
  onRemove,
  style,
}: StatTrackerStatDisplayProps) {
  const theme = useContext(ThemeContext);
  // `actualValue` is text, so a '0' is truthy and gets shown, while an absent value draws nothing.
  // A `percentage` of the number 0 leaves out the bar, just as a missing one does.
  const { label, subLabel, avatarSource, type, team, actualValue, percentage } = stat;
  // The arrow is drawn while editing as well, so without the first condition its green would tell
  // that the target is met.
  const isMet = !isEditing && stat.isSatisfied;
  const textType = isCondensed ? 'label' : 'default';
  // The arrow belongs to over and under lines. The team needs three things at once: a type, a team
  // selection and the team itself, so a line without a type shows neither.
  return (
    <View style={[styles.row, style]}>
      {avatarSource ? <KivoImage source={avatarSource} size={isCondensed ? 30 : 32} /> : null}
      <View style={styles.wide}>
        <View style={styles.line}>
          <KivoText type={textType} bold style={styles.wide}>
            {label}
          </KivoText>
          {!isEditing && stat.isLive && <LiveIndicator style={styles.live} />}
          {!isEditing && actualValue ? (
            <KivoText
              testID="actualValue"
              type={isCondensed ? 'timestamp' : 'label'}
              color={isMet ? 'green' : 'primary'}
              bold
            >
              {actualValue}
            </KivoText>
          ) : null}
          {(type === 'over' || type === 'under') && (
            <Icon
              name={type === 'over' ? 'arrowUp' : 'arrowDown'}
              size={12}
              fill={isMet ? theme.green : theme.secondaryTextColor}
            />
          )}
          {type && stat.isTeamSelection && team ? (
            <TeamNameAndImage team={team} size={14} nameType={textType} useTeamKey canNavigate={false} />
          ) : null}
          <KivoText type={textType} bold>
            {targetOf(stat)}{' '}
            <KivoText type={textType} normal>
              {stat.valueLabel}
            </KivoText>
          </KivoText>
          {onRemove && (
            <TouchableIcon
              name="trash"
              size={16}
              fill={theme.red}
              aria-label={`Remove ${label}`}
              onPress={() => onRemove(stat)}
              style={styles.remove}
            />
          )}
        </View>
        {!isEditing && (
          <View style={styles.line}>
            <KivoText type="timestamp" color="secondary" style={styles.wide}>
              {subLabel}
            </KivoText>
            {percentage ? (
              <ProgressBar
                fillValue={percentage}
                barBackground={isMet ? theme.greenBackground : theme.secondaryBackground}
                style={styles.meter}
              />
            ) : null}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Two lines of 18 make 36 and fit the row's 40. The row keeps that height when editing drops the
 * second line, so a list does not jump between the two modes.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 40, gap: 8 },
  wide: { flex: 1 },
  line: { ...StyleConstants.Row, height: 18, gap: 5 },
  live: { position: 'relative' },
  remove: { marginLeft: 8 },
  meter: { width: 72 },
});
