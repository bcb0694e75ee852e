import { StyleSheet } from 'react-native';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CreateAccount } from './CreateAccount';

/** What a visitor sees in place of what only members have. */
export const SignedOut = () => <CreateAccount style={styles.prompt} />;

const styles = StyleSheet.create({ prompt: { margin: StyleConstants.ScreenPadding } });
