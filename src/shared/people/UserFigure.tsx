import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { StringTools } from '@/core/tools/StringTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export interface UserFigureLook {
  /** Missing while it loads. */
  user?: UserRecord | null;
  type?: TextType;
  hideLabel?: boolean;
  canNavigate?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface UserFigureProps extends UserFigureLook {
  value?: number;
  label: string;
  /** Of the number, where the look names no type. */
  fontSize?: number;
  onPress: () => unknown;
  /** Beside the number. */
  children?: ReactNode;
}

/** A number that tells of a user's standing, over its label. */
export function UserFigure(props: UserFigureProps) {
  const { user, type, hideLabel, canNavigate = true, style } = props;
  const { value = 0, label, fontSize = 22, onPress, children } = props;
  const figure = (
    <>
      <View style={styles.line}>
        <KivoText
          type={type ?? 'heading4'}
          bold
          disableFontSizeScaling
          style={!type && { fontSize, lineHeight: 24 }}
        >
          {user ? StringTools.GetNumberAbbreviation(value) : '-'}
        </KivoText>
        {children}
      </View>
      {!hideLabel && (
        <KivoText type="label" color="secondary" disableFontSizeScaling>
          {label}
        </KivoText>
      )}
    </>
  );
  if (!canNavigate) return <View style={style}>{figure}</View>;
  return (
    <KivoTouchable
      role="button"
      hitSlop={StyleConstants.DefaultVerticalHitSlop}
      isDisabled={!user}
      onPress={onPress}
      style={style}
    >
      {figure}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({ line: { ...StyleConstants.Row, gap: 3 } });
