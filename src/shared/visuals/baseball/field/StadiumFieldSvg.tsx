import { View } from 'react-native';
import { SvgDocument } from '@/platform/views/SvgDocument';
import { halfTurn } from './fieldGrid';

interface StadiumFieldSvgProps {
  svgData?: string | null;
  layoutWidth: number;
  layoutHeight: number;
}

/** The server's drawing of a stadium, upside down like the plain outline. */
export function StadiumFieldSvg({ svgData, layoutWidth, layoutHeight }: StadiumFieldSvgProps) {
  if (!svgData) return null;
  return (
    <View style={halfTurn} testID="stadium">
      <SvgDocument xml={svgData} width={layoutWidth} height={layoutHeight} />
    </View>
  );
}
