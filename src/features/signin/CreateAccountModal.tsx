import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Icon } from '@/ui/icons/Icon';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface CreateAccountModalProps extends ModalProps {
  header?: string;
  showIcon?: boolean;
  isFirstLaunch?: boolean;
}

function Field(props: TextInputProps) {
  const { Colors, InputStyle } = ThemeStore;
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      placeholderTextColor={Colors.TextSecondary}
      aria-label={props.placeholder}
      style={[styles.field, InputStyle, { color: Colors.Text }]}
      {...props}
    />
  );
}

/** A plain way in, until the sign-in screens are built. */
export function CreateAccountModal({ header = 'Log in', showIcon, onConfirm }: CreateAccountModalProps) {
  const [login, setLogin] = useState('');
  const [password, setPassword] = useState('');
  const [tfaAuthCode, setCode] = useState('');
  const [needsCode, setNeedsCode] = useState(false);
  const [isLoading, setIsLoading] = useState(false);

  const signIn = async () => {
    setIsLoading(true);
    try {
      const answer = await Api.User.Login({ login, password, tfaAuthCode: tfaAuthCode || undefined });
      if (!answer.success) {
        setNeedsCode(Boolean(answer.tfaRequired));
        return ToastStore.Info({ message: answer.message || 'Please check your user name and password' });
      }
      const { user, deviceId, token } = answer;
      AuthStore.Login({ info: user, authInfo: { userId: user.id, deviceId, token } });
      onConfirm();
    } catch (error) {
      ToastStore.Error({ error });
    } finally {
      setIsLoading(false);
    }
  };

  return (
    <View style={styles.form}>
      {showIcon && <Icon name="kivo" size={64} fill={ThemeStore.Colors.Primary} style={styles.icon} />}
      <KivoText type="heading3" bold centered role="heading">
        {header}
      </KivoText>
      <Field placeholder="User name or email" value={login} onChangeText={setLogin} />
      <Field
        placeholder="Password"
        value={password}
        onChangeText={setPassword}
        secureTextEntry
        onSubmitEditing={signIn}
      />
      {needsCode && (
        <Field placeholder="Code" value={tfaAuthCode} onChangeText={setCode} inputMode="numeric" />
      )}
      <PrimaryButton
        text="Log in"
        size="xl"
        onPress={signIn}
        isLoading={isLoading}
        isDisabled={!login || !password}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: StyleConstants.ScreenPadding, paddingTop: 48, gap: StyleConstants.VerticalItemPadding },
  icon: { alignSelf: 'center' },
  field: { height: 48, borderRadius: StyleConstants.BorderRadius, paddingHorizontal: 16, fontSize: 16 },
});
