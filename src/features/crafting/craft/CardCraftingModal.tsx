/*
 * Joins the parts of the crafting sheet around one Craft object, which holds the selection and the
 * progress of the craft. The card picker and the row of chosen cards both change that selection
 * through Toggle; the meter, the message and the button read what follows from it. A press on the
 * button runs Submit, which raises craftNonce once confirmed and thereby mounts the overlay. The
 * sheet reports itself as shown while it is mounted, since Craft needs that to choose between
 * reveal and toast.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CraftItem, CraftRequirement } from '@/api/records/cards';
import { CollectingCardSources, CraftingRequirementTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { SubmitArea } from '@/features/crafting/SubmitArea';
import { EntityCollectionCardViewer } from '@/shared/cards/viewer/EntityCollectionCardViewer';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { Craft, type CraftOffer } from './Craft';
import { CraftDescription } from './CraftDescription';
import { CraftOverlay } from './CraftOverlay';
import { CraftSelection } from './CraftSelection';
import { EnergyMeter } from './EnergyMeter';

type CardCraftingModalProps = ModalProps & Omit<CraftOffer, 'item'> & { item?: CraftItem | null };

/**
 * Kept outside the component so that each render passes the same object.
 */
const ExtraControls = { showTraitFilter: true };

/** The picker opens on the cards that a requirement asks for. */
function startingFilter(requirement?: CraftRequirement) {
  if (requirement?.type === CraftingRequirementTypes.CollectingCategory)
    return { collectingCategoryId: requirement.id };
  // The requirement's id may come as text, as in '7', whereas the tag filter is given numbers.
  if (requirement?.type === CraftingRequirementTypes.Trait)
    return {
      defaultFilter: { tagIds: [Number(requirement.id)], label: requirement.traitLabel ?? requirement.label },
    };
}

/** Makes one new card of the energy of cards that the user gives up. */
export const CardCraftingModal = observer(function CardCraftingModal(props: CardCraftingModalProps) {
  const { item, craftInfo, sport, season, onClose } = props;
  // Made once, at the first render: a later change of the props does not reach it, and a sheet
  // opened without an item stays empty.
  const [craft] = useState(() => item && new Craft({ item, craftInfo, sport, season }));
  const userId = AuthStore.UserId;
  // Show returns its own undoing, which React runs on unmount.
  useEffect(() => craft?.Show(), [craft]);
  if (!craft || !userId) return null;

  // The overlay's key is the number of the craft, so a second try after a failure mounts a fresh
  // overlay instead of reusing one that has already left. Once there is a reward the button stays
  // disabled, because the selection is not emptied and canCraft alone would still allow another
  // craft.
  return (
    <>
      <TextButtonBar
        header="Crafting"
        confirmText="Close"
        onConfirm={onClose}
        isDisabled={craft.isCrafting}
      />
      <View style={styles.body}>
        <ScreenScrollView>
          <CraftDescription {...craft.offer} />
          <CraftSelection craft={craft} />
          <EntityCollectionCardViewer
            userId={userId}
            sport={sport}
            season={season}
            {...startingFilter(craft.currentUnmetRequirement)}
            source={CollectingCardSources.Crafting}
            disableOverallViewChange
            extraControlOptions={ExtraControls}
            selectedCardMap={craft.selectedCardMap}
            onCardPress={craft.Toggle}
          />
        </ScreenScrollView>
        <SubmitArea message={craft.disabledMessage} isObjection>
          <EnergyMeter craft={craft} />
          <PrimaryButton
            text="Craft for"
            size="lg"
            secondaryIcon="virtualCurrency"
            secondaryText={String(craft.offer.item.cost)}
            isDisabled={!craft.canCraft || Boolean(craft.reward)}
            onPress={craft.Submit}
          />
        </SubmitArea>
        {craft.craftNonce > 0 && <CraftOverlay key={craft.craftNonce} craft={craft} />}
      </View>
    </>
  );
});

// The overlay waits below it, where it must not lengthen a browser's page.
const styles = StyleSheet.create({ body: { flex: 1, overflow: 'hidden' } });
