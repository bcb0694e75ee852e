import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AuthFlowDisplay } from '@/constants/AccountTexts';
import { PlatformInfo } from '@/core/PlatformInfo';
import { HomeStore } from '@/core/stores/HomeStore';
import { Navigation } from '@/navigation/Navigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { Separator } from '@/ui/text/Separator';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { UserNameSignup } from './UserNameSignup';

interface CreateAccountProps {
  header?: string;
  showIcon?: boolean;
  /** It is the sheet that greets a new device. */
  isFirstLaunch?: boolean;
  onSkip?: () => void;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
}

const { Header, Description } = AuthFlowDisplay.UserName;

/** What a guest meets wherever an account is needed: sign up, or log in. */
export const CreateAccount = observer(function CreateAccount(props: CreateAccountProps) {
  const { header, showIcon, isFirstLaunch, onSkip, autoFocus, style } = props;
  const { primaryColor } = useContext(ThemeContext);
  const canSkip = isFirstLaunch && onSkip && PlatformInfo.IsIOS && HomeStore.showSignupLater;
  return (
    <View style={[styles.prompt, style]}>
      {showIcon && <Icon name="kivo" size={48} fill={primaryColor} />}
      <KivoText type="heading3" bold centered numberOfLines={3} role="heading">
        {header || Header}
      </KivoText>
      <KivoText centered numberOfLines={10} style={styles.description}>
        {Description}
      </KivoText>
      <UserNameSignup autoFocus={autoFocus} isFirstLaunch={isFirstLaunch} style={styles.step} />
      <Separator type="secondary" display="or" style={styles.separator} />
      <TextButton text="Log in" size="lg" onPress={() => void Navigation.PushAuth('Login')} />
      {canSkip && (
        <TextButton
          text="I'll sign up later"
          size="lg"
          color="secondary"
          onPress={onSkip}
          style={styles.skip}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  prompt: { alignItems: 'center', gap: 12, padding: StyleConstants.ScreenPadding },
  description: { maxWidth: 320 },
  step: { marginVertical: 12 },
  separator: { width: '100%', maxWidth: 320 },
  skip: { marginTop: 'auto' },
});
