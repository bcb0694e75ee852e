/*
 * Shows how far a pass is boosted: the meter, an optional explanation and the signed-in user's
 * play cards for its entity. It reads the pass and info from the editor and sends the untouchable
 * press back there, so the button's text changes when the editor stores the answer.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollectingCardSources } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { UserPassBoostDisplay } from '@/shared/cards/UserPassBoostDisplay';
import { EntityCollectionCardViewer } from '@/shared/cards/viewer/EntityCollectionCardViewer';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { PassEditor } from './PassEditor';

/** A pass's meter, and the owner's cards that have filled it. */
export const PassBoosting = observer(function PassBoosting({ editor }: { editor: PassEditor }) {
  const { pass, info } = editor;
  const { entityType, entityId, label, sport, season } = info;
  // State without a setter keeps one filter object for the life of the component. An object built
  // on each render would look like a new filter to anything that compares it by reference. It is
  // filled at the first render and does not follow later changes to info.
  const [playCardFilter] = useState({ entityType, entityId, label });
  // The card viewer needs a user id, so it is left out while nobody is signed in. The detail text
  // uses a ternary because && would leave an empty string as a direct child of the View, and React
  // Native wants strings inside a text component.
  return (
    <View style={styles.section}>
      <View style={[styles.inset, styles.title]}>
        <KivoText type="heading4" bold>
          Boosting
        </KivoText>
        {info.canToggleUntouchable && (
          <TextButton
            text={pass.untouchable ? 'Remove untouchable' : 'Set untouchable'}
            onPress={editor.toggleUntouchable}
          />
        )}
      </View>
      {info.boostDetailText ? (
        <KivoText type="label" color="secondary" numberOfLines={null} style={styles.inset}>
          {info.boostDetailText}
        </KivoText>
      ) : null}
      <UserPassBoostDisplay
        pass={pass}
        boostTextType="label"
        hideEarningDisplay
        style={[styles.inset, styles.meter]}
      />
      {AuthStore.UserId ? (
        <EntityCollectionCardViewer
          sport={sport}
          season={season}
          userId={AuthStore.UserId}
          defaultFilter={playCardFilter}
          source={CollectingCardSources.UserPassSettings}
          hideFilter
          emptyText={`No play cards for ${label} yet`}
        />
      ) : null}
    </View>
  );
});

/**
 * The side margin sits on the single items, not on the section, so the card viewer gets none from
 * here.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  inset: { marginHorizontal: StyleConstants.ScreenPadding },
  title: { ...StyleConstants.Row, justifyContent: 'space-between' },
  // The meter is white, whatever the theme.
  meter: { padding: 12, borderRadius: StyleConstants.BorderRadius, backgroundColor: DefaultColors.DarkGray },
});
