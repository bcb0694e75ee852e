import { compareStructural, reaction } from 'mobx';
import type { Component } from 'react';
import { AssertionTools } from '@/core/tools/AssertionTools';
import { invariant } from '@/core/tools/invariant';
import type { AnyClass } from './AnyClass';

/** When the result of `func` changes, `action` is called with it. */
interface ReactionDeclaration<Value = never> {
  func: () => unknown;
  action: (value: Value) => unknown;
  /** Also with the first result, as the component mounts. */
  fireImmediately?: boolean;
  /** An equal new result is no change. */
  compareStructural?: boolean;
}

interface ReactionDeclarations {
  Reactions: readonly ReactionDeclaration[];
}

/** The same declarations, with each action able to take what its function results in. */
type Checked<Declaration> = Declaration extends { func: () => infer Value }
  ? Declaration & ReactionDeclaration<Value>
  : never;

type ReactingComponent = Component & { Reactions?: readonly ReactionDeclaration<unknown>[] };

function startReaction({ func, action, ...options }: ReactionDeclaration<unknown>) {
  AssertionTools.Function(func, 'func');
  AssertionTools.Function(action, 'action');
  const { fireImmediately = false, compareStructural: isStructural, ...unknown } = options;
  invariant(Object.keys(unknown).length === 0, 'unsupported options provided');
  return reaction(func, (value) => void action(value), {
    fireImmediately,
    ...(isStructural && { equals: compareStructural }),
  });
}

/** Runs the reactions that a component declares in `Reactions` for as long as it is mounted. */
export function ReactionEnabled<Class extends AnyClass<Component & ReactionDeclarations>>(
  ComponentClass: Class &
    AnyClass<{ Reactions: readonly Checked<InstanceType<Class>['Reactions'][number]>[] }>,
  _context?: ClassDecoratorContext,
): Class {
  const { displayName = ComponentClass.name } = ComponentClass as { displayName?: string };

  class ReactionEnabledWrapper extends (ComponentClass as AnyClass as AnyClass<ReactingComponent>) {
    static readonly displayName = displayName;

    reactionDisposers: (() => void)[] | undefined;

    override componentDidMount() {
      invariant(!this.reactionDisposers, 'can only apply ReactionEnabled once');
      AssertionTools.ArrayWithItems(this.Reactions, 'Reactions');
      this.reactionDisposers = this.Reactions?.map(startReaction);
      super.componentDidMount?.();
    }

    override componentWillUnmount() {
      for (const dispose of this.reactionDisposers ?? []) dispose();
      super.componentWillUnmount?.();
    }
  }

  return ReactionEnabledWrapper as AnyClass as Class;
}
