import { compareShallow, observableRef, runInAction } from 'mobx';
import { Component } from 'react';

/**
 * The base of class components with computed values or reactions over their props: React's own `props` tell
 * nobody when they change, `observedProps` do. Draw from `props`, compute from `observedProps`.
 */
export abstract class ObservedComponent<Props = object> extends Component<Props> {
  @observableRef accessor observedProps: Readonly<Props> = this.props;

  constructor(props: Props) {
    super(props);
    // On the instance, in front of whatever step a subclass has: there is no `super` call to forget.
    const ownStep = this.componentDidUpdate;
    this.componentDidUpdate = (...args) => {
      runInAction(() => {
        // A component with a `ref` gets a new record at every drawing, and would draw itself for ever.
        if (!compareShallow(this.observedProps, this.props)) this.observedProps = this.props;
      });
      ownStep?.apply(this, args);
    };
  }
}
