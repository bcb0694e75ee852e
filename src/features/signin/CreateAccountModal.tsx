import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { send } from '@/core/screens/send';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Icon } from '@/ui/icons/Icon';
import { KivoInput, type KivoInputProps } from '@/ui/inputs/KivoInput';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface CreateAccountModalProps extends ModalProps {
  header?: string;
  showIcon?: boolean;
  isFirstLaunch?: boolean;
}

/** A plain way in, until the sign-in screens are built. */
@observer
export class CreateAccountModal extends Component<CreateAccountModalProps> {
  private readonly form = observable({ login: '', password: '', tfaAuthCode: '', needsCode: false });

  private readonly signIn = oneAtATime(async () => {
    const { login, password, tfaAuthCode } = this.form;
    if (!login || !password) return;
    const answer = await send(Api.User.Login({ login, password, tfaAuthCode: tfaAuthCode || undefined }), {
      onRefused: ({ tfaRequired }) => {
        this.form.needsCode = Boolean(tfaRequired);
      },
    });
    if (!answer) return;
    const { user, deviceId, token } = answer;
    AuthStore.Login({ info: user, authInfo: { userId: user.id, deviceId, token } });
    this.props.onConfirm();
  });

  private field(name: 'login' | 'password' | 'tfaAuthCode'): KivoInputProps {
    return {
      disableAutoCorrect: true,
      value: this.form[name],
      onChangeText: action((text: string) => {
        this.form[name] = text;
      }),
      onSubmitEditing: this.signIn,
    };
  }

  override render() {
    const { header = 'Log in', showIcon } = this.props;
    const { login, password, needsCode } = this.form;
    return (
      <View style={styles.form}>
        {showIcon && <Icon name="kivo" size={64} fill={ThemeStore.Colors.Primary} style={styles.icon} />}
        <KivoText type="heading3" bold centered role="heading">
          {header}
        </KivoText>
        <KivoInput placeholder="User name or email" {...this.field('login')} />
        <KivoInput placeholder="Password" secureTextEntry {...this.field('password')} />
        {needsCode && <KivoInput placeholder="Code" inputMode="numeric" {...this.field('tfaAuthCode')} />}
        <PrimaryButton
          text="Log in"
          size="xl"
          onPress={this.signIn}
          isLoading={this.signIn.IsBusy}
          isDisabled={!login || !password}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  form: { padding: StyleConstants.ScreenPadding, paddingTop: 48, gap: StyleConstants.VerticalItemPadding },
  icon: { alignSelf: 'center' },
});
