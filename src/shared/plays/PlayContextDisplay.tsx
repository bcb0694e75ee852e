/*
 * Sets out the facts that place a play in its game, with the callout and the value after them.
 * Each piece drops out by itself when its data is missing or a prop hides it. Clock, detail, small
 * detail and age are nested in one text, so they wrap together as a sentence would. The bullets
 * between them depend on which pieces come before.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayRecord } from '@/api/records/content';
import { PlayScoreDisplay, type ScoredPlay } from '@/shared/games/PlayScoreDisplay';
import { KivoValue } from '@/shared/stats/KivoValue';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PlayClock } from './PlayClock';

interface PlayContextDisplayProps extends Pick<KivoTextProps, 'type' | 'color' | 'bold'> {
  play: ScoredPlay &
    Pick<PlayRecord, 'value' | 'display' | 'smallContextDetail' | 'kivoCreatedAt' | 'calloutLabel'>;
  /** The score opens the game, and the value shows more decimals when tapped. */
  canNavigate?: boolean;
  /** Of the logos. */
  size?: number;
  hideImages?: boolean;
  isReplay?: boolean;
  hideTimestamp?: boolean;
  hideKivoValue?: boolean;
  /**
   * Either this or the play's own `hideScoreDisplay` is enough to drop the score.
   */
  hideScoreDisplay?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A play's place in its game, in one line: score, clock, detail, age and value. */
export const PlayContextDisplay = observer(function PlayContextDisplay(props: PlayContextDisplayProps) {
  const { play, canNavigate, size, hideImages, bold, color = 'secondary', type = 'flair' } = props;
  // Without a display all three are undefined: there is no clock or detail, and the play does not
  // hide its score.
  const { clock, detail, hideScoreDisplay } = play.display ?? {};
  const { smallContextDetail, value } = play;
  // Lets through only a string. Any other kind of value becomes false, and an empty string is
  // dropped by the test further down.
  const callout = typeof play.calloutLabel === 'string' && play.calloutLabel;
  // Carries the default color to the nested texts. The timestamp and the callout get `props.color`
  // as it was passed instead, so when it is left out they use their own default and not
  // `secondary`.
  const look = { type, color, bold };
  // Stands only between two pieces. A period and a detail have it between them, while a detail
  // alone starts without it. The age takes it after either of these; with neither, it takes a
  // leading bullet to set it off from the score, or nothing if the play hides its score.
  const bullet = StyleConstants.BulletAfterWord;
  return (
    <View style={[styles.line, props.style]}>
      <View style={styles.facts}>
        {!hideScoreDisplay && !props.hideScoreDisplay && (
          <PlayScoreDisplay
            play={play}
            size={size}
            type={type}
            color={color}
            hideImages={hideImages}
            canNavigate={canNavigate}
          />
        )}
        <KivoText {...look} numberOfLines={2} style={styles.texts}>
          <PlayClock clock={clock} {...look} />
          {detail ? (clock?.period ? bullet : '') + detail : null}
          {smallContextDetail ? (
            <KivoText {...look} numberOfLines={null} style={styles.small}>
              {` ${smallContextDetail}`}
            </KivoText>
          ) : null}
          {!props.hideTimestamp && play.kivoCreatedAt ? (
            <Timestamp
              timestamp={play.kivoCreatedAt}
              type={type}
              color={props.color}
              numberOfLines={null}
              shorthand
              showSoon={false}
              isReplay={props.isReplay}
              preText={clock?.period || detail ? bullet : hideScoreDisplay ? '' : `${StyleConstants.Bullet} `}
            />
          ) : null}
        </KivoText>
      </View>
      {callout ? (
        <KivoText type={type === 'fine' ? type : 'label'} color={props.color} style={styles.callout}>
          {callout}
        </KivoText>
      ) : null}
      {value && !props.hideKivoValue ? (
        <KivoValue value={value} type={type} isToggleable={canNavigate} />
      ) : null}
    </View>
  );
});

/**
 * `facts` takes all the free width, which pushes the callout and the value to the right end. The
 * callout stops at 40% of the line, so a long one wraps and leaves room for the facts.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  facts: { flexDirection: 'row', alignItems: 'flex-start', flex: 1, gap: 6 },
  // What a narrow phone has no room for goes to a second line.
  texts: { flexShrink: 1 },
  small: { fontSize: 10 },
  callout: { maxWidth: '40%' },
});
