/*
 * Tests the copy hook and the phone field in a real browser, inside the kits' store and with a
 * host for notices. Small components hold what the tests need: a button that copies a fixed text,
 * and a parent that keeps the phone value and prints it. The tests act as a user would and then
 * read the page, so they cover the hook and the functions below it together.
 */
import { SnackbarProvider } from 'notistack';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { expect, it, onTestFinished, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { KitContext, kitStore } from '../core/kitStore';
import { StyledPhoneInput } from './StyledPhoneInput';
import { useCopyToClipboard } from './useCopyToClipboard';

const CopyButton = () => {
  const copy = useCopyToClipboard();
  return (
    <button type="button" onClick={() => void copy('ABCD')}>
      copy
    </button>
  );
};

/**
 * The output element has the role "status", by which the tests read the reported number.
 */
const Phone = () => {
  const [value, setValue] = useState<string>();
  return (
    <>
      <StyledPhoneInput aria-label="phone" value={value} onChange={setValue} />
      <output>{value}</output>
    </>
  );
};

const show = (content: React.ReactNode) =>
  render(
    <>
      <Provider store={kitStore} context={KitContext}>
        {content}
      </Provider>
      <SnackbarProvider />
    </>,
  );

it.each([
  ['the browser refuses and the command works', true, 1],
  ['neither works', false, 0],
])('says that a text was copied only when it was: %s', async (_, works, notices) => {
  // The notice stays for a second: less than two clicks may last.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // Undone even when an expectation fails, so that later tests get real timers.
  onTestFinished(() => void vi.useRealTimers());
  // The refusal forces the fallback, whose outcome each case then sets.
  vi.spyOn(navigator.clipboard, 'writeText').mockRejectedValue(new Error('denied'));
  const command = vi.spyOn(document, 'execCommand').mockReturnValue(works);
  await show(<CopyButton />);
  await page.getByRole('button').click();
  await page.getByRole('button').click();
  // The command runs only after the refused promise has settled, hence the polling.
  await expect.poll(() => command).toHaveBeenCalledTimes(2);
  // Two successful copies still give one notice, because duplicates are prevented.
  await expect.poll(() => page.getByText('Tekst gekopieerd').elements()).toHaveLength(notices);
  // The fallback has to remove its helper field in both cases.
  expect(document.querySelector('textarea')).toBeNull();
});

it('gives a phone number in its international form, for any country', async () => {
  await show(<Phone />);
  const number = page.getByLabelText('phone');
  await number.fill('0612345678');
  await expect.element(number).toHaveValue('06 12345678');
  await expect.element(page.getByRole('status')).toHaveTextContent('+31612345678');
  await page.getByRole('combobox').selectOptions('BE');
  await number.fill('0470123456');
  await expect.element(page.getByRole('status')).toHaveTextContent('+32470123456');
  await page.getByRole('combobox').selectOptions('NL');
  await number.fill('02012567');
  const field = number.element() as HTMLInputElement;
  // Puts the caret between the 2 and the 5, where 3 and 4 are missing. Were the text formatted
  // again after the 3, the caret would jump to the end and the 4 would land there, giving
  // +31201235674.
  const caret = field.value.indexOf('5');
  field.setSelectionRange(caret, caret);
  await userEvent.keyboard('34');
  await expect.element(page.getByRole('status')).toHaveTextContent('+31201234567');
});
