/*
 * Shows a web address as its own text and hands it to `tryOpenUrl` when pressed. With
 * `interactive` off it looks the same but has no press handler.
 */
import { memo } from 'react';
import { tryOpenUrl } from '@/core/tools/tryOpenUrl';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';

interface LinkProps extends Pick<KivoTextProps, 'type' | 'style'> {
  /** A web address. */
  path: string;
  interactive?: boolean;
}

export const Link = memo(function Link({ path, type, interactive = true, style }: LinkProps) {
  return (
    <KivoText
      type={type}
      bold
      color="primary"
      numberOfLines={null}
      style={style}
      onPress={interactive ? () => tryOpenUrl(path) : undefined}
    >
      {path}
    </KivoText>
  );
});
