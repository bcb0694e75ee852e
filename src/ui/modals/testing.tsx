import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import type { ModalProps } from './ModalProps';

/** For tests: draws a modal without its host. `answer` settles with the values that it confirms. */
export function showModal<Props extends object>(
  Modal: ComponentType<Props>,
  props: Omit<Props, keyof ModalProps>,
) {
  const answer = new Promise((onConfirm) => render(<Modal {...({ ...props, onConfirm } as Props)} />));
  return { answer };
}

export const button = (name: string | RegExp) => screen.getByRole('button', { name });

export const press = (name: string | RegExp) => fireEvent.click(button(name));

export const isDisabled = (name: string | RegExp) => button(name).getAttribute('aria-disabled') === 'true';
