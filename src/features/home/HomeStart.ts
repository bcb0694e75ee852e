import { isEqual } from 'es-toolkit';
import { observable, runInAction, when } from 'mobx';
import { Api } from '@/api/Api';
import type { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';
import { AnimationTools } from '@/ui/AnimationTools';

interface HomeScope {
  sport: SportTypes;
  cohort: number;
}

const ofAccount = (scope: HomeScope) => ({ ...scope, userId: Api.UserId });

/** A start that ends on Home: its games are asked for before React draws, and what can wait waits for them. */
export class HomeStartClass {
  @observable private accessor isLoading = false;
  /** Null once the screen has loaded: from then on it asks by itself. */
  private request?: { scope: HomeScope; answer: ReturnType<typeof Api.Home.GetHome> } | null;

  /** Call it when the link that has started the app is known. */
  readonly Begin = () => {
    when(() => AuthStore.Initialized && HomeStore.Initialized, this.ask);
  };

  private readonly ask = () => {
    if (this.request === null || !AuthStore.LoggedIn || Navigation.StartsElsewhere) return;
    const scope = ofAccount({ sport: HomeStore.Sport, cohort: HomeStore.Cohort });
    const answer = Api.Home.GetHome(scope);
    this.request = { scope, answer };
    this.setLoading(true);
    // Of a failure the screen tells.
    answer
      .catch(() => {})
      .then(AnimationTools.WaitForFrames)
      .then(() => this.setLoading(false));
  };

  private setLoading(isLoading: boolean) {
    runInAction(() => {
      this.isLoading = isLoading;
    });
  }

  /** For the screen: the first time, the answer that is under way. */
  Load(scope: HomeScope) {
    const { request } = this;
    this.request = null;
    return request && isEqual(request.scope, ofAccount(scope)) ? request.answer : Api.Home.GetHome(scope);
  }

  /** The first games are still to come, and the user has opened nothing else. */
  readonly IsAwaited = () => {
    const { activeRouteName } = Navigation;
    return this.isLoading && (activeRouteName === null || activeRouteName === Screens.HomeStack.Home);
  };
}

export const HomeStart = new HomeStartClass();
