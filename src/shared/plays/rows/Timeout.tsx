/*
 * Shows a timeout as a separator of type `timing`, with the play's detail as its text and the
 * team's avatar as its image.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { MediaCategories } from '@/constants/SharedConstants';
import { MediaTools } from '@/core/tools/MediaTools';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Separator, type SeparatorProps } from '@/ui/text/Separator';

interface TimeoutProps extends Pick<SeparatorProps, 'style'> {
  play: PlayModel;
}

/** A timeout in a game's feed, with the crest of the team that took it. */
export const Timeout = observer(function Timeout({ play, style }: TimeoutProps) {
  const image = MediaTools.GetImagePath({
    category: MediaCategories.Team,
    dimension: 24,
    key: play.team?.avatar,
  });
  // `||` rather than `??`, so that an empty detail also gives "Timeout".
  return (
    <Separator type="timing" display={play.detail || 'Timeout'} image={image} style={[styles.row, style]} />
  );
});

const styles = StyleSheet.create({ row: { flexGrow: 1 } });
