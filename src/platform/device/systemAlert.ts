/*
 * Shows a text in the phone's own dialog, without waiting for its dismissal.
 */
import { Alert } from 'react-native';

export const systemAlert = (text: string) => Alert.alert(text);
