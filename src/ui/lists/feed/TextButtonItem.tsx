/*
 * Draws a centred text button as a row of a list; pressing it pushes the screen that the row's
 * fields name.
 */
import { StyleSheet } from 'react-native';
import { Navigation } from '@/navigation/Navigation';
import { isShareableScreen } from '@/navigation/ScreenNames';
import { TextButton } from '@/ui/buttons/TextButton';
import type { FeedItemFields } from './FeedItem';

/** A row that leads to a screen, such as "View all". */
export function TextButtonItem({ text, screen, screenProps = {} }: FeedItemFields['TextButtonItem']) {
  // Without a screen, or with one that is not shareable, a press does nothing.
  const open = () => screen && isShareableScreen(screen) && Navigation.Push(screen, screenProps);
  return <TextButton text={text} onPress={open} style={styles.button} />;
}

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
