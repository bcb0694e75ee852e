/*
 * Lets the top ten be dragged into order and hands each new order to TopTen.Reorder, without a
 * message, so a drag brings no success toast.
 */
import { observer } from 'mobx-react';
import { View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { TopTen } from './TopTen';

/** A top ten of any kind, to drag into order. */
export const TopTenEditor = observer(function TopTenEditor<Trophy>({ topTen }: { topTen: TopTen<Trophy> }) {
  const { Trophies, kind, editorNonce } = topTen;
  if (Trophies.length === 0) return null;
  // The height is 44 * 4.5 + 16 = 214 in windows lower than 700, otherwise 258. A new editorNonce
  // remounts the list.
  return (
    <View testID="top-ten-editor" style={{ height: 44 * (WindowStore.Height < 700 ? 4.5 : 5.5) + 16 }}>
      <DraggableList
        key={editorNonce}
        items={Trophies.map(kind.rowOf)}
        entities={Trophies}
        onUpdateEntities={({ newEntities }) => topTen.Reorder(newEntities)}
        isConfigurable
        showHeader={false}
        dragInstructions={null}
      />
    </View>
  );
});
