import { useContext } from 'react';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** A right-handed batter in his stance, seen from the mound. */
export function BaseballBatterIcon({ size }: { size: number }) {
  const { gray1 } = useContext(ThemeContext);
  return (
    <Svg width={size} height={size} viewBox="0 0 72 158">
      <G fill={gray1}>
        <Path d="M8 22L40 9 67 0q3 2 1 5L42 14 9 25z" />
        <Circle cx={18} cy={38} r={9} />
        <Path d="M4 39q5-1 7-6l3 6zM17 45l11-4q9 1 12 12l9 28q2 12-6 15l-15-3-5-22q-8-12-6-26z" />
      </G>
      <G fill="none" stroke={gray1} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M24 55L9 60 3 48l8-24M32 46l1-15-16-11" strokeWidth={6} />
        <Path d="M35 88L13 113M41 90l-3 29" strokeWidth={14} />
        <Path d="M12 114l7 35M38 119l13 27" strokeWidth={10} />
        <Path d="M21 153H6M53 150H39" strokeWidth={6} />
      </G>
    </Svg>
  );
}
