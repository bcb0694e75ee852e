import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GameMomentumInfo } from '@/api/records/games';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';
import { ChartScrubber } from '@/ui/charts/ChartScrubber';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { GameStatWidget } from './GameStatWidget';
import { MomentumDrawing } from './MomentumDrawing';
import { MomentumWidgetAxis } from './MomentumWidgetAxis';
import { momentumHeight } from './momentumPaths';
import { WidgetShareButton } from './WidgetShareButton';

interface MomentumWidgetProps extends GameMomentumInfo {
  /** Of the chart itself, without the frame's padding. */
  viewWidth: number;
  /** Without title, share button and the lesser events. */
  isCondensed?: boolean;
  showScoreDisplay?: boolean;
  disableScrubbing?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Which team had the upper hand over the course of a game. */
export const MomentumWidget = observer(function MomentumWidget(props: MomentumWidgetProps) {
  const { game, momentumInfo, viewWidth: width, isCondensed, disableScrubbing, style } = props;
  const { background } = useContext(ThemeContext);
  const taker = useScreenshotTaker();
  const { isScreenshotting } = taker;
  const scrubFrames = momentumInfo.scrubFrames ?? [];

  const share = async () => ShareService.ShareMomentum({ game, screenshotInfo: await taker.Take() });

  return (
    <GameStatWidget
      ref={taker.ref}
      header={isCondensed ? undefined : momentumInfo.title || 'Momentum'}
      game={game}
      isCondensed={isCondensed}
      showScoreDisplay={props.showScoreDisplay || isScreenshotting}
      style={[styles.frame, style, isScreenshotting && [background, styles.picture]]}
    >
      <ChartScrubber
        width={width}
        height={momentumHeight(momentumInfo)}
        dataPoints={disableScrubbing ? [] : scrubFrames.map(({ x }) => ({ x: Number(x) * width }))}
        scrubFrames={scrubFrames}
        game={game}
      >
        <MomentumDrawing game={game} momentumInfo={momentumInfo} width={width} isCondensed={isCondensed} />
      </ChartScrubber>
      {!momentumInfo.hideXAxis && <MomentumWidgetAxis momentumInfo={momentumInfo} width={width} />}
      {!isCondensed && !isScreenshotting && <WidgetShareButton onPress={share} />}
      {isScreenshotting && <ScreenshotBranding style={styles.branding} />}
    </GameStatWidget>
  );
});

const styles = StyleSheet.create({
  frame: { paddingHorizontal: StyleConstants.ScreenPadding },
  picture: { paddingVertical: StyleConstants.VerticalItemPadding },
  branding: { position: 'absolute', top: 16, right: StyleConstants.ScreenPadding },
});
