import { StyleSheet, View } from 'react-native';
import type { ModalComponentProps } from '@/app/Modal';
import type { AnyComponent } from '@/navigation/AnyComponent';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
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
