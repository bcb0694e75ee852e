/*
 * Shows the buttons that an offer's flags allow and ties each to the OfferActions method of the
 * same purpose. All of them share one actions object, whose lock keeps a second request from
 * starting while one is under way.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CardOffer } from '@/api/records/marketplace';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { OfferActions } from './OfferActions';

/**
 * The side margins of 8 fill the gap of 16 between neighbours exactly, so their touch areas meet
 * without overlapping.
 */
const HitSlop = { top: 12, bottom: 12, left: 8, right: 8 };

/** The server's flags alone choose them: after a counter it is the buyer who accepts. */
export function OfferButtons({ offer, onComplete }: { offer: CardOffer; onComplete?: () => void }) {
  // Created once per mount; a new object on each render would forget the lock.
  const [actions] = useState(() => new OfferActions());
  // keyof leaves out private members, so just the public actions can be named here.
  const doing = (action: keyof OfferActions) => ({
    hitSlop: HitSlop,
    onPress: () => actions[action](offer, onComplete),
  });
  return (
    <>
      {(offer.canToggle || offer.canCancel) && (
        <View style={styles.row}>
          {offer.canToggle && (
            <>
              <PrimaryButton text="Decline" icon="close" inverted style={styles.wide} {...doing('Reject')} />
              <PrimaryButton text="Accept" icon="checkmark" style={styles.wide} {...doing('Accept')} />
            </>
          )}
          {offer.canCancel && <TextButton text="Cancel" {...doing('Cancel')} />}
        </View>
      )}
      {offer.canCounter && <TextButton text="Counter" style={styles.counter} {...doing('Counter')} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 16, marginTop: 6 },
  wide: { minWidth: 130 },
  // Clear of the touch margins of the buttons above.
  counter: { marginTop: 8 },
});
