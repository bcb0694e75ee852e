/*
 * Shows an error in red with the role of an alert. Without a message it draws nothing, so forms
 * can keep it mounted all the time.
 */
import { observer } from 'mobx-react';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';

export const FormError = observer(function FormError(props: { message?: string; centered?: boolean }) {
  if (!props.message) return null;
  return (
    <KivoText
      type="label"
      role="alert"
      centered={props.centered}
      numberOfLines={null}
      style={{ color: ThemeStore.Colors.Red }}
    >
      {props.message}
    </KivoText>
  );
});
