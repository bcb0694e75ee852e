/*
 * Mounts the composer row in a dialog on the web and checks that Enter and Escape do nothing while
 * they belong to text composition, and work again afterwards.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { noop } from 'es-toolkit';
import { testAs } from '@/core/testAs';
import { listenToEscape } from '@/platform/input/escapeKey';
import { CommentInput } from './CommentInput';

testAs('web');

test('the keys that choose a word in Japanese neither send the message nor close its modal', () => {
  const heard: string[] = [];
  listenToEscape(() => heard.push('close'));
  render(
    <div role="dialog">
      <CommentInput value="にほん" onChangeText={noop} onSubmit={() => heard.push('send')} />
    </div>,
  );
  const press = (moment: object) => {
    for (const key of ['Enter', 'Escape'])
      fireEvent.keyDown(screen.getByRole('textbox'), { key, code: key, ...moment });
  };
  // Here both signs of composition are present. The pair after it has only the key code left, so a
  // check of isComposing alone would let it through.
  press({ isComposing: true, keyCode: 229 });
  // Safari's come just after the end.
  press({ isComposing: false, keyCode: 229 });
  expect(heard).toEqual([]);
  // The same keys without either sign must act, which proves that the silence before was not due
  // to a missing listener.
  press({});
  expect(heard).toEqual(['send', 'close']);
});
