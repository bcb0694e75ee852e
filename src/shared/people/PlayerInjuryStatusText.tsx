/*
 * Writes a player's injury status in a colour that fits it, followed by the injured body part if
 * there is one.
 */
import { memo } from 'react';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { TextColor } from '@/ui/theme/ThemeStore';

interface PlayerInjuryStatusTextProps extends Pick<KivoTextProps, 'type' | 'bold' | 'normal' | 'style'> {
  injuryStatus?: string | null;
  injuryBodyPart?: string | null;
  /** The first letter of the status only. */
  shorthand?: boolean;
  colorOverride?: TextColor;
}

/**
 * The match is exact, and a status that is not listed turns yellow, such as "Questionable" or a
 * lower-case "out".
 */
const colors = new Map<string, TextColor>([
  ['Active', 'green'],
  ['Probable', 'green'],
  ['Doubtful', 'red'],
  ['Out', 'red'],
]);

/** Whether a player will play, in the colours of a traffic light. */
export const PlayerInjuryStatusText = memo(function PlayerInjuryStatusText(
  props: PlayerInjuryStatusTextProps,
) {
  const { injuryStatus, injuryBodyPart, shorthand, colorOverride, ...text } = props;
  // An empty status counts as "Active" too. The colour is looked up by the full word, so "Out"
  // stays red when shorthand cuts it to "O".
  const status = injuryStatus || 'Active';
  return (
    <KivoText {...text} color={colorOverride ?? colors.get(status) ?? 'yellow'}>
      {shorthand ? status.charAt(0) : status}
      {injuryBodyPart ? StyleConstants.BulletSpaced + injuryBodyPart : null}
    </KivoText>
  );
});
