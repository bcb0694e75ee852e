import { StyleSheet } from 'react-native';
import { CreateAccount } from '@/shared/signup/CreateAccount';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** What a visitor sees in place of any messages. */
export const SignedOut = () => <CreateAccount style={styles.prompt} />;

const styles = StyleSheet.create({ prompt: { margin: StyleConstants.ScreenPadding } });
