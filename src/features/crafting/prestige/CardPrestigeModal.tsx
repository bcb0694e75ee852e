/*
 * Lists the kinds of cards that can be combined to one level, with a toggle between views and,
 * where the list allows it, a button for PrestigeAll. A PrestigeList holds the rows, the info and
 * the view; this component draws them and passes the list's methods on. A row reports back after
 * its creator closes: through NoteCreation when cards were made, and through Reset when the number
 * is unknown.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { NextPages } from '@/ui/lists/NextPages';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CardPrestigePossibility } from './CardPrestigePossibility';
import { PrestigeList, type PrestigeScope } from './PrestigeList';

interface CardPrestigeModalProps extends ModalProps, PrestigeScope {
  defaultView?: string;
}

/** The user's duplicates, from which cards of one prestige level can be made. */
export const CardPrestigeModal = observer(function CardPrestigeModal(props: CardPrestigeModalProps) {
  const { sport, season, level, defaultView, onConfirm, onClose } = props;
  // Made once, so later changes of the scope or of defaultView have no effect on the list while
  // the sheet is open.
  const [list] = useState(() => new PrestigeList({ sport, season, level }, defaultView));
  const { possibilities, info, view } = list;
  // Whatever Follow returns serves React as the cleanup, so it has to be a function or nothing.
  useEffect(() => possibilities.Follow(), [possibilities]);

  const renderRows = () => (
    <ScreenScrollView contentContainerStyle={WindowStore.BottomInsetPadding}>
      {possibilities.IsEmpty && info.emptyMessage ? (
        <KivoText color="secondary" centered numberOfLines={null} style={styles.empty}>
          {info.emptyMessage}
        </KivoText>
      ) : null}
      {possibilities.Items.map(({ id, card, count }) => (
        <CardPrestigePossibility
          key={id}
          card={card}
          count={count}
          level={level}
          cardsRequiredToPrestige={info.cardsRequiredToPrestige}
          onCreated={list.NoteCreation}
          onCountUnknown={possibilities.Reset}
        />
      ))}
      <NextPages list={possibilities} />
    </ScreenScrollView>
  );

  // Without canPrestigeAll the cancel handler is undefined. PrestigeAll is given onClose, while
  // the Close button goes through onConfirm, so the two reach the opener by different callbacks.
  return (
    <>
      <TextButtonBar
        header={`Prestige ${level}`}
        headerDetail={info.detailDisplay}
        cancelText="All"
        cancelTextColor="primary"
        onCancel={list.canPrestigeAll ? () => list.PrestigeAll(onClose) : undefined}
        isCancelLoading={list.PrestigeAll.IsBusy}
        confirmText="Close"
        onConfirm={onConfirm}
      />
      <PillToggle options={info.viewOptions} value={view} onChange={list.SetView} />
      <Loaded load={possibilities}>{renderRows}</Loaded>
    </>
  );
});

const styles = StyleSheet.create({
  empty: { paddingVertical: 32, paddingHorizontal: StyleConstants.ScreenPadding },
});
