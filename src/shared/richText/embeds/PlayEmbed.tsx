/*
 * Draws a linked play as a card: its context, the player or team with the label, and the row of
 * interactions. The compact form uses smaller text, tighter padding and a lower card. A press on
 * the card and navigation from the interaction row both go through the same `open`.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { InteractionBufferSize } from '@/constants/LayoutSizes';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Navigation } from '@/navigation/Navigation';
import { ClientPlayDisplayTools } from '@/shared/plays/ClientPlayDisplayTools';
import { Fire } from '@/shared/plays/Fire';
import { PlayAvatar } from '@/shared/plays/PlayAvatar';
import { PlayContextDisplay } from '@/shared/plays/PlayContextDisplay';
import { PlayInteractionRow } from '@/shared/plays/PlayInteractionRow';
import type { EmbedProps } from '@/shared/richText/richContentSlots';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** The more a play did, for better or worse, the larger it is written. */
function labelSize(value: number) {
  // The sign is dropped, so -7.5 is written as large as 7.5, at 19.
  if (Math.abs(value) >= 7) return 19;
  // From 4 up to just below 7 gives 18, and anything smaller 17: -5 gives 18 and 3 gives 17.
  return Math.abs(value) >= 4 ? 18 : 17;
}

export const PlayEmbed = observer(function PlayEmbed(props: EmbedProps & { play: PlayModel | null }) {
  const { play, isCompact, style } = props;
  if (!play) return null;
  // `display` may be missing, hence the optional reads below; the play then has no fire and the
  // default colour.
  const { id, sport, display } = play;
  const open = () => Navigation.Play.Push({ playId: id, sport, isCommentEntry: false });
  // Counts only in the full card, as the compact one writes its label in the secondary colour. Its
  // size is likewise fixed at 14, while the full card takes it from the value, with a missing
  // value read as 0 and so written at 17.
  const color = display?.isEmphasized ? 'primary' : 'default';

  return (
    <KivoTouchable
      onPress={open}
      hitSlop={null}
      style={[style, styles.card, isCompact && styles.compactCard]}
    >
      {display?.isOnFire && <Fire isBlazing={display.isBlazing} style={styles.fire} />}
      <View style={isCompact ? styles.compactContent : styles.content}>
        <PlayContextDisplay play={play} type={isCompact ? 'timestamp' : 'label'} hideKivoValue={isCompact} />
        <View style={styles.line}>
          <PlayAvatar
            size={22}
            player={play.primaryPlayer}
            team={play.team}
            sport={sport}
            avatarSource={play.avatarSource}
          />
          <KivoText
            bold
            color={isCompact ? 'secondary' : color}
            style={[styles.label, { fontSize: isCompact ? 14 : labelSize(play.value ?? 0) }]}
          >
            {ClientPlayDisplayTools.GetLabel(play)}
          </KivoText>
        </View>
        <PlayInteractionRow
          play={play}
          isCompact={isCompact}
          interactionSize={isCompact ? 12 : undefined}
          hideQuickAdd
          showWatch
          onNavigate={open}
        />
      </View>
    </KivoTouchable>
  );
});

/**
 * `compactCard` is applied after the frame's style, so its minimum height of 70 replaces the 93
 * that the table of kinds sets for a play. The line height of 22 leaves room for the largest
 * label, 19.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  compactCard: { minHeight: 70 },
  fire: { top: 12, alignSelf: 'center', transform: [{ translateX: -100 }, { rotate: '90deg' }] },
  content: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 12 - InteractionBufferSize },
  compactContent: { paddingTop: 6, paddingHorizontal: 8 },
  line: { ...StyleConstants.Row, marginTop: 2, gap: 6 },
  label: { flex: 1, lineHeight: 22 },
});
