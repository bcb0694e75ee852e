/*
 * Draws a baseball field, either from a stadium's own SVG or as a plain outline computed from the
 * layout size. The outline is a filled infield diamond with a stroked fence and foul lines, plus
 * the infield's arc on request. Being memoized, it is drawn again when a prop changes.
 */
import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { StadiumFieldSvg } from './StadiumFieldSvg';

interface BaseballFieldSvgProps {
  layoutWidth: number;
  layoutHeight: number;
  fill: string;
  showInfield?: boolean;
  /** A stadium, in place of the outline. */
  svgData?: string | null;
}

/** A field with home plate at the top: its host gives it a `halfTurn`. */
export const BaseballFieldSvg = memo(function BaseballFieldSvg(props: BaseballFieldSvgProps) {
  const { layoutWidth: width, layoutHeight: height, fill, showInfield, svgData } = props;
  if (svgData) {
    return (
      <ErrorBoundary>
        <StadiumFieldSvg svgData={svgData} layoutWidth={width} layoutHeight={height} />
      </ErrorBoundary>
    );
  }
  const [cx, cy] = [width / 2, height / 2];
  // The corners of the diamond. A layout of 320 by 320 puts them at 125 and 195 across, 35 down.
  const [left, right, bases] = [0.78125 * cx, 1.21875 * cx, 0.21875 * cy];
  // Depths of control points, which the curves do not reach: at a height of 320 `deep` is about
  // 293, but the fence bottoms out at 260.
  const [deep, grass] = [(11 * height) / 12, height / 2.9];
  const fence = `M0 ${cy}C${width / 3} ${deep} ${(2 * width) / 3} ${deep} ${width} ${cy}`;
  const infield = `M${0.625 * cx} ${0.375 * cy}C${left} ${grass} ${right} ${grass} ${1.375 * cx} ${0.375 * cy}`;
  const foulLines = `M0 ${cy}L${cx} 0L${width} ${cy}`;
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <Path d={`M${cx} 0L${left} ${bases}L${cx} ${height / 4.7}L${right} ${bases}z`} fill={fill} />
      <Path d={`${fence}${showInfield ? infield : ''}${foulLines}`} fill="none" stroke={fill} />
    </Svg>
  );
});
