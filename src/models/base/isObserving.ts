import { _isComputingDerivation } from 'mobx';

/**
 * Whether what runs now will be told of changes: a view that is drawn, a reaction, a computed value. For all others a
 * model reads its plain data. MobX keeps this question to itself and may change it, which is why it is pinned.
 */
export const isObserving = (): boolean => _isComputingDerivation();
