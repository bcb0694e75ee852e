import { useContext } from 'react';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** A right-handed batter in his stance, seen from the mound. */
export function BaseballBatterIcon({ size }: { size: number }) {
  const { gray1 } = useContext(ThemeContext);
  return (
    <Svg width={size} height={size} viewBox="0 0 72 158">
      <G fill={gray1}>
        <Path d="M12 30L42 11 66 0l3 5-24 11-31 17z" />
        <Circle cx={33} cy={33} r={10} />
        <Path d="M18 33l9-5v8zM29 42l12-2 10 10 9 30 1 12-25 3-5-22-7-16z" />
      </G>
      <G fill="none" stroke={gray1} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M36 52L15 57 11 33" strokeWidth={8} />
        <Path d="M45 90L29 116l5 33M52 90l-5 29 12 27" strokeWidth={13} />
        <Path d="M35 153H21M61 150H48" strokeWidth={6} />
      </G>
    </Svg>
  );
}
