/*
 * Makes a modal that shows only a not-built-yet title and a button that closes it, to fill a name
 * in a table.
 */
import { StyleSheet, View } from 'react-native';
import { notBuiltYet } from '@/core/standIns';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { standIn } from './StandIn';

function StandInModal({ title, onClose }: { title: string } & Pick<ModalProps, 'onClose'>) {
  return (
    <View style={styles.content}>
      <KivoText type="heading4" bold centered numberOfLines={null}>
        {title}
      </KivoText>
      <PrimaryButton text="Close" onPress={onClose} />
    </View>
  );
}

/**
 * Call it once, where the table is made: each call returns a new component type, which React would
 * mount afresh if it were made during a render.
 */
export function standInModal(name: string) {
  return standIn(({ onClose }: ModalProps) => <StandInModal title={notBuiltYet(name)} onClose={onClose} />);
}

const styles = StyleSheet.create({
  content: {
    padding: StyleConstants.ScreenPadding,
    gap: StyleConstants.ScreenPadding,
    alignItems: 'center',
  },
});
