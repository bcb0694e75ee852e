/*
 * Turns a play's telemetry into a stage for PlayReplay and draws the result on a VerticalField.
 * The first render has no width yet; the layout event supplies it, the stage is built anew, and
 * only then does the effect start the replay. The restart button runs the same stage again.
 */
import { observer } from 'mobx-react';
import { useLayoutEffect, useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { AnimationRestartButton } from '@/shared/visuals/AnimationRestartButton';
import { replayWindow } from './fieldWindow';
import { PlayReplay } from './PlayReplay';
import { ReplayLayers } from './ReplayLayers';
import { VerticalField } from './VerticalField';

interface FootballPlayAnimationProps {
  play: PlayModel;
  style?: StyleProp<ViewStyle>;
}

const height = 180;

/** The tracked players of a play. It runs once by itself, and anew when its tracking or its width changes. */
export const FootballPlayAnimation = observer(function FootballPlayAnimation(
  props: FootballPlayAnimationProps,
) {
  const { expandedInfo, additionalInfo, primaryPlayerId } = props.play;
  const { telemetry, playParticipation } = expandedInfo ?? {};
  const possessionTeamId = additionalInfo?.possessionTeamId;
  // Kept in state so that one replay lasts through all renders; a new one would lose its running
  // timers.
  const [replay] = useState(() => new PlayReplay());
  const [width, setWidth] = useState(0);
  const stage = useMemo(() => {
    // A single frame holds no movement, so it takes two to make a stage.
    if (!telemetry?.frames || telemetry.frames.length < 2) return null;
    return { telemetry, view: replayWindow(telemetry, possessionTeamId), width, height };
  }, [telemetry, possessionTeamId, width]);
  // Stopped before the markers go: each would end its own move, and so start the next frame.
  useLayoutEffect(() => {
    // Width 0 means not measured yet: all positions would be squeezed to the left edge.
    if (stage?.width) replay.startAnimation(stage);
    return () => replay.stopAnimation();
  }, [replay, stage]);
  if (!stage) return null;

  // VerticalField wants the colour at yard 0 first, so the two change places in a flipped view.
  const { topEndzoneColor: top, bottomEndzoneColor: bottom, playerParticipationMap } = stage.telemetry;
  const handleRestart = () => replay.startAnimation(stage);
  return (
    <VerticalField
      header="Replay"
      height={height}
      view={stage.view}
      endzoneColors={stage.view.shouldFlip ? [bottom, top] : [top, bottom]}
      lineOfScrimmageX={playParticipation?.lineOfScrimmageX}
      isFaint
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      style={props.style}
    >
      <ReplayLayers
        replay={replay}
        playerMetadata={playerParticipationMap}
        primaryPlayerId={primaryPlayerId}
      />
      <AnimationRestartButton showWaterMark={replay.isAnimating} onRestart={handleRestart} />
    </VerticalField>
  );
});
