/*
 * Shows a round as two fighters side by side over their figures. The play supplies the teams, and
 * its additional info supplies the flags, stat rows and prediction. Flags are used twice: as
 * badges under the fighter they apply to, and to decide whose side burns. The rows and the
 * prediction pass straight on to `UFCRoundStatsDisplay`.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { TeamNameAndImage } from '@/shared/entities/TeamNameAndImage';
import { Fire } from '@/shared/plays/Fire';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { UFCRoundStatsDisplay } from './UFCRoundStatsDisplay';

interface UFCPlayDisplayProps {
  play: PlayModel;
  /** The fighters open their pages. */
  isInteractive?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One round of a fight: the two fighters, what marks each out, and their figures. */
export const UFCPlayDisplay = observer(function UFCPlayDisplay({
  play,
  isInteractive,
  style,
}: UFCPlayDisplayProps) {
  const { primaryBackground } = useContext(ThemeContext);
  // Without additional info all three are undefined: no badges, no fire, and no figures, while the
  // fighters still show.
  const { flags, statRows, predictionScale } = play.additionalInfo ?? {};
  // Only the first flag with `showFire` counts. Its value tells by side who is on fire.
  const onFire = flags?.find(({ showFire }) => showFire)?.value;

  // Called as a plain function rather than used as a component, so it must not call hooks of its
  // own.
  const renderFighter = (side: 'away' | 'home') => {
    const team = play[`${side}Team`];
    // A flag whose value holds for both sides gives each fighter a badge. Labels serve as keys
    // below, so they must differ within one fighter's flags.
    const own = flags?.filter(({ value }) => value[side]) ?? [];
    return (
      <View style={[styles.fighter, side === 'home' && styles.home]}>
        {team && (
          <TeamNameAndImage
            team={team}
            size={20}
            canNavigate={isInteractive}
            color={isInteractive ? 'primary' : 'default'}
            style={styles.name}
          />
        )}
        {own.length > 0 && (
          <View style={[styles.badges, side === 'home' && styles.homeBadges]}>
            {own.map(({ label }) => (
              <LabelBadge
                key={label}
                text={label}
                background={primaryBackground}
                color="onPrimary"
                type="timestamp"
              />
            ))}
          </View>
        )}
      </View>
    );
  };

  // There is one fire at most: if the flag names both sides, it burns on the away side.
  return (
    <View style={[styles.round, style]}>
      <View style={styles.fighters}>
        {renderFighter('away')}
        {renderFighter('home')}
      </View>
      <View>
        {(onFire?.away || onFire?.home) && <Fire style={onFire.away ? styles.awayFire : styles.homeFire} />}
        <UFCRoundStatsDisplay stats={statRows} prediction={predictionScale} />
      </View>
    </View>
  );
});

/**
 * The two fires mirror each other, with the same offsets from opposite edges and opposite quarter
 * turns. The name's `maxWidth` holds a long one within its half.
 */
const styles = StyleSheet.create({
  round: { marginTop: 6, gap: 8 },
  fighters: { flexDirection: 'row', gap: 16 },
  fighter: { flex: 1, alignItems: 'flex-start', gap: 6 },
  home: { alignItems: 'flex-end' },
  name: { maxWidth: '100%' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  homeBadges: { justifyContent: 'flex-end' },
  awayFire: { left: -110, bottom: 74, transform: [{ rotate: '90deg' }] },
  homeFire: { right: -110, bottom: 74, transform: [{ rotate: '-90deg' }] },
});
