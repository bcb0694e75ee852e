/*
 * Centres a pass's card in a feed row with space above and below, and skips a new render while it
 * gets the same userPass object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserPassRecord } from '@/api/records/passes';
import { UserPassCard } from '@/shared/cards/UserPassCard';

export const UserPassCardListItem = memo(function UserPassCardListItem(props: { userPass: UserPassRecord }) {
  return (
    <View style={styles.row}>
      <UserPassCard pass={props.userPass} />
    </View>
  );
});

const styles = StyleSheet.create({ row: { alignItems: 'center', paddingVertical: 8 } });
