import { observableRef, runInAction } from 'mobx';
import { Component } from 'react';

/**
 * The base of class components with computed values or reactions over their props: React's own `props` tell
 * nobody when they change, `observedProps` do. Draw from `props`, compute from `observedProps`.
 */
export abstract class ObservedComponent<Props = object> extends Component<Props> {
  @observableRef accessor observedProps: Readonly<Props> = this.props;

  override componentDidUpdate() {
    if (this.observedProps === this.props) return;
    runInAction(() => {
      this.observedProps = this.props;
    });
  }
}
