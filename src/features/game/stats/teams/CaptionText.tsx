import { KivoText } from '@/ui/text/KivoText';
import type { TextColor } from '@/ui/theme/ThemeStore';

interface CaptionTextProps {
  /** As the server names it. */
  color?: string | null;
  bold?: boolean;
  children: string;
}

/** A part of a name cell's caption. Only the name gives way where room is short. */
export function CaptionText({ color, ...text }: CaptionTextProps) {
  const textColor = (color || 'secondary') as TextColor;
  return <KivoText {...text} type="label" color={textColor} disableFontSizeScaling />;
}
