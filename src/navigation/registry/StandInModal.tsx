/*
 * Supplies a simple placeholder component for a modal: a title above a Close button that calls the
 * `onClose` it is given.
 */
import { StyleSheet, View } from 'react-native';
import { KivoText } from '@/ui/KivoText';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { StyleConstants } from '@/ui/StyleConstants';
import type { AnyComponent } from '../AnyComponent';
import type { ModalComponentProps } from '../Modal';
import { registerStandIn } from './standIns';

function StandInModal({ title, onClose }: { title: string } & Pick<ModalComponentProps, 'onClose'>) {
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
 * Each call creates a new component type. Call it once per modal, outside rendering; a call during
 * render would make React unmount and remount the modal each time.
 */
export function standInModal(name: string): AnyComponent {
  const title = registerStandIn('modals', name);
  return ({ onClose }: ModalComponentProps) => <StandInModal title={title} onClose={onClose} />;
}

const styles = StyleSheet.create({
  content: {
    padding: StyleConstants.ScreenPadding,
    gap: StyleConstants.ScreenPadding,
    alignItems: 'center',
  },
});
