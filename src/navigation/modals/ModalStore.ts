import { action, computed, observableRef, observableStruct, runInAction, when } from 'mobx';
import { AppConfig } from '@/core/AppConfig';
import { PlatformInfo } from '@/core/PlatformInfo';
import { BrowserTools } from '@/core/tools/BrowserTools';
import { invariant } from '@/core/tools/invariant';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';
import { ModalCatalogue, type ModalEntry, type ModalName } from './ModalCatalogue';
import type { ModalOpeners, ModalOptions, ModalResult } from './ModalOpeners';
import { type ModalDirections, type ModalTypes, ModalTypeToDirection } from './ModalTypes';
import { Sealed } from './Sealed';

/** The parameters of the route that shows a modal. */
export interface ModalRouteParams {
  key: number;
  modal: ModalEntry;
  modalType: ModalTypes;
  modalDirection: ModalDirections;
  isGestureDisabled: boolean;
  props: Sealed<object | undefined>;
}

/** A swipe would throw away what was entered or paid for. */
const GestureDisabledModals: ReadonlySet<ModalName> = new Set<ModalName>([
  'GroupManage',
  'PackPurchase',
  'CardPrestigeCreator',
  'PlayerRatingContestDraft',
  'PredictionMarketOrder',
]);

class ModalStoreClass {
  /** The results that their openers have not yet taken. */
  @observableStruct accessor modals: ReadonlyMap<number, ModalResult> = new Map();
  @observableStruct accessor modalInfo: ReadonlyMap<number, ModalName> = new Map();
  /** The open modals, oldest first. */
  @observableRef accessor modalKeys: readonly number[] = [];

  private lastKey = 1;
  /** The modals whose routes are on the stack, or were. */
  private readonly presented = new Set<number>();

  /** One opener per modal: `const { confirmed } = await ModalStore.Modals.Confirmation({ header })`. */
  readonly Modals = Object.freeze(
    Object.fromEntries(
      Object.values(ModalCatalogue).map((modal) => [
        modal.Name,
        (props?: object, options?: ModalOptions) => this.Open(modal, props, options),
      ]),
    ),
  ) as ModalOpeners;

  constructor() {
    Navigation.AddListeners([() => this.closeRemoved()]);
  }

  @computed get HasActiveModals() {
    return this.modalKeys.length > 0;
  }

  /** A phone's browser is sent to the app for modals, all but a plain question. None may then open by itself. */
  get LeadToAppStore() {
    return AppConfig.IsProd && AppConfig.AppStoreUrl !== null && BrowserTools.GetIsMobile();
  }

  async Open(modal: ModalEntry, props?: object, options: ModalOptions = {}): Promise<ModalResult> {
    invariant(modal, 'modal is required');
    if (this.LeadToAppStore && modal.Name !== ModalCatalogue.Confirmation.Name) {
      BrowserTools.RedirectToAppStore();
      return { confirmed: false };
    }
    const key = this.present(modal, props, options);
    await when(() => this.modals.has(key));
    const result = { ...this.modals.get(key) } as ModalResult;
    this.forget(key);
    return result;
  }

  @action private present(modal: ModalEntry, props: object | undefined, options: ModalOptions): number {
    this.lastKey += 1;
    const key = this.lastKey;
    const modalType = options.type ?? modal.Type;
    const params: ModalRouteParams = {
      key,
      modal,
      modalType,
      modalDirection: ModalTypeToDirection[modalType],
      isGestureDisabled:
        Boolean(options.isGestureDisabled) || GestureDisabledModals.has(modal.Name) || PlatformInfo.IsAndroid,
      props: new Sealed(props),
    };
    this.modalInfo = new Map(this.modalInfo).set(key, modal.Name);
    // The push waits for a later turn: the screen below must see this modal as open when it loses its focus.
    Navigation.Push(Screens.Root.Modal, params).then(() => {
      this.presented.add(key);
      this.closeRemoved();
    });
    this.modalKeys = [...this.modalKeys, key];
    return key;
  }

  /**
   * Whatever takes a modal off the stack, its opener is answered: a pop, a swipe, a way home that was taken before
   * the modal was even drawn.
   */
  private closeRemoved() {
    const routes = Navigation.navigation?.getRootState()?.routes;
    if (!routes) return;
    const keys = new Set(routes.map(({ params }) => (params as Partial<ModalRouteParams> | undefined)?.key));
    for (const key of this.presented) if (!keys.has(key)) this.Close(key);
  }

  private forget(key: number) {
    this.presented.delete(key);
    const without = <V>(map: ReadonlyMap<number, V>) => new Map([...map].filter(([each]) => each !== key));
    runInAction(() => {
      this.modals = without(this.modals);
      this.modalInfo = without(this.modalInfo);
      this.modalKeys = this.modalKeys.filter((each) => each !== key);
    });
  }

  /** Until it is answered, be it with nothing. Its screen slides out after that. */
  IsOpen(key: number) {
    return this.modalKeys.includes(key) && !this.modals.has(key);
  }

  /** The first answer counts. */
  @action Confirm(key: number, values?: object) {
    invariant(key, 'modalKey is required');
    if (!this.IsOpen(key)) return;
    this.modals = new Map(this.modals).set(key, { confirmed: true, ...values });
  }

  /** Answers an opener that nobody confirmed; a modal that closes after its confirmation keeps that result. */
  @action Close(key: number) {
    invariant(key, 'modalKey is required');
    if (!this.IsOpen(key)) return;
    this.modals = new Map(this.modals).set(key, { confirmed: false });
  }

  /** A modal belongs to the account that opened it: what was asked of one is never carried out on the next. */
  @action LeaveAccount() {
    for (const [key, name] of this.modalInfo) if (!ModalCatalogue[name].OutlivesSwitch) this.Close(key);
  }
}

export const ModalStore = new ModalStoreClass();
