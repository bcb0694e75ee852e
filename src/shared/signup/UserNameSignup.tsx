import { observer } from 'mobx-react';
import { Component, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { SignupStore } from '@/core/accounts/SignupStore';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { Navigation } from '@/navigation/Navigation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { ThemeSelector } from './ThemeSelector';
import { UserNameCheck } from './UserNameCheck';

interface UserNameSignupProps {
  autoFocus?: boolean;
  isFirstLaunch?: boolean;
  /** For a signed-in user: begins with the present name, and hands the new one to `onChangeUserName`. */
  isChangingUserName?: boolean;
  onChangeUserName?: (userName: string) => unknown;
  submitText?: string;
  /** The caller is saving. */
  isLoadingExternal?: boolean;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** Drawn above the button. */
  children?: ReactNode;
}

/** The first step of signing up: a name that is free, and a colour. The name lives in `SignupStore`. */
@ReactionEnabled
@observer
export class UserNameSignup extends Component<UserNameSignupProps> {
  private readonly check = new UserNameCheck(this.props);
  /** Enter was pressed before it was known whether the name is free. */
  private isAwaited = false;

  Reactions = [
    {
      func: () => SignupStore.UserName,
      action: (userName: string) => {
        this.isAwaited = false;
        this.check.start(userName);
      },
      fireImmediately: true,
    },
    {
      func: () => this.check.available,
      action: () => this.isAwaited && this.handleSubmit(),
    },
  ];

  override componentDidMount() {
    if (this.props.isChangingUserName) SignupStore.SetUserName(AuthStore.Info?.userName ?? '');
  }

  override componentWillUnmount() {
    this.check.stop();
  }

  private readonly handleSubmit = () => {
    const { isChangingUserName, isFirstLaunch, isLoadingExternal, onChangeUserName } = this.props;
    const userName = SignupStore.UserName;
    this.isAwaited = this.check.isLoading;
    if (this.check.hasFailed) return this.check.start(userName);
    if (!isChangingUserName) SignupStore.SetThemeColor(ThemeStore.themeColor);
    if (!this.check.available || isLoadingExternal) return;
    if (isChangingUserName) return void onChangeUserName?.(userName);
    if (isFirstLaunch) SignupStore.SetIsFirstLaunch();
    Navigation.PushAuth('CreateAccount', { userName });
  };

  override render() {
    const { autoFocus, isChangingUserName, submitText = 'Next', isLoadingExternal } = this.props;
    const { style, inputStyle, children } = this.props;
    const { isLoading, available, hasFailed, errorMessage } = this.check;
    return (
      <View style={[styles.step, style]}>
        <KivoInput
          value={SignupStore.UserName}
          placeholder="Username"
          autoFocus={autoFocus}
          disableAutoCorrect
          isLoading={isLoading}
          type={errorMessage ? 'error' : available ? 'success' : null}
          onChangeText={SignupStore.SetUserName}
          onSubmitEditing={this.handleSubmit}
          canSubmit={available || hasFailed || isLoading}
          submitBehavior={isLoading ? 'submit' : undefined}
          style={styles.column}
          inputStyle={inputStyle}
        />
        {!isChangingUserName && (
          <ThemeSelector
            value={ThemeStore.themeColor}
            onChange={({ themeColor }) => ThemeStore.SetThemeColor(themeColor)}
          />
        )}
        {errorMessage && (
          <KivoText type="label" color="red" centered numberOfLines={null} role="alert" style={styles.column}>
            {errorMessage}
          </KivoText>
        )}
        {children}
        <PrimaryButton
          text={submitText}
          size="lg"
          isDisabled={!available && !hasFailed}
          isLoading={isLoadingExternal}
          onPress={this.handleSubmit}
          style={styles.column}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ step: { alignItems: 'center', gap: 20 }, column: { width: 240 } });
