import { pick } from 'es-toolkit';
import { memo } from 'react';
import type { TemplateInjection } from '@/api/records/passes';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';

interface InjectedTemplateProps {
  template: string;
  injectionMap?: Record<string, TemplateInjection>;
  /** For every word. */
  textProps?: KivoTextProps;
}

/** The server chooses how a word looks, and nothing else about it. */
const LookProps = ['type', 'color', 'bold', 'normal', 'uppercase', 'disableFontSizeScaling'];

/** A line of the server's, in which each word written as {key} gives way to a value with a look of its own. */
export const InjectedTemplate = memo(function InjectedTemplate(props: InjectedTemplateProps) {
  const { template, injectionMap = {}, textProps } = props;
  return (
    <KivoText>
      {template.split(' ').map((word, place) => {
        const key = word.replace(/[{}]/g, '');
        const injection = key !== word && Object.hasOwn(injectionMap, key) ? injectionMap[key] : undefined;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a word may come twice.
          <KivoText key={`${word}${place}`} {...textProps} {...pick(injection?.props ?? {}, LookProps)}>
            {`${injection?.value ?? word} `}
          </KivoText>
        );
      })}
    </KivoText>
  );
});
