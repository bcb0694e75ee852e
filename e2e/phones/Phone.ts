import { until } from '../../backend/testing';
import type { Account } from '../../src/core/accounts/storedAccounts';
import { accountFor } from '../support/accountFor';
import { sendable } from '../support/model';
import type { Steered } from '../tour/Row';
import { type NativeView, screen } from './nativeViews';
import { loadsUnderWay } from './network';
import { outside } from './outside';

/** What the phone's own side calls. */
declare const RN$AppRegistry: { runApplication(name: string, parameters: object): void };
declare function RN$stopSurface(rootTag: number): void;

/** React draws what can wait in pieces, between which all else has its turn. What is idle comes after the last. */
function drawn(): Promise<void> {
  const { unstable_IdlePriority, unstable_scheduleCallback } = require('scheduler');
  return new Promise((resolve) => unstable_scheduleCallback(unstable_IdlePriority, () => resolve()));
}

/** Takes what comes from outside for the phone's own. */
const received = <Value>(value: Value): Value => value && JSON.parse(JSON.stringify(sendable(value)));

/** The whole app, from its first line on. */
export class Phone implements Steered {
  async start() {
    require('../../index');
    RN$AppRegistry.runApplication('main', { rootTag: 1, fabric: true });
    require('@/app/development/remoteControl').offerRemoteControl();
    await until(() => 'kivo' in globalThis);
    kivo.skipMotion();
    await this.settle();
  }

  async stop() {
    RN$stopSurface(1);
    await this.settle();
  }

  async signIn(userName: string) {
    await kivo.signIn(received(accountFor(outside().backend, userName)) as Account);
    await this.settle();
  }

  openScreen: Steered['openScreen'] = (name, ...[params]) =>
    kivo.openScreen(name, received(params as object));

  openModal: Steered['openModal'] = async (name, props) => {
    const answer = kivo.openModal(name, received(props as object));
    return { answer: () => answer };
  };

  openGallery: Steered['openGallery'] = (name) => kivo.openGallery(name);

  skipIntro: Steered['skipIntro'] = async (flag) => kivo.skipIntro(flag);

  button(name: string) {
    const find = () => screen.views.find(({ props }) => props.accessibilityLabel === name);
    return { find, waitFor: () => until(find) };
  }

  async press(name: string) {
    const button = this.button(name);
    await button.waitFor();
    screen.press(button.find() as NativeView);
  }

  /** Waits until all that was asked for is answered and drawn, also what the answers made the app ask. */
  async settle() {
    let { commits } = screen;
    for (let quietTurns = 0, turns = 0; quietTurns < 4 && turns < 2000; turns++) {
      await new Promise((resolve) => setTimeout(resolve));
      await drawn();
      quietTurns = loadsUnderWay.size > 0 || screen.commits > commits ? 0 : quietTurns + 1;
      ({ commits } = screen);
    }
    expect([...loadsUnderWay]).toEqual([]);
  }
}
