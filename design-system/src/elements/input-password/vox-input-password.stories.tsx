/*
 * Shows the password field for logging in, without rules, and for choosing a password, with four
 * rules added through its ref. One example starts with a weak value that is judged at once.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxInputPassword } from '../../../react/elements';

const wide = { width: '100%', maxWidth: 400 };

/**
 * Each entry becomes a validation function. "geheim12" has the length and the digit but no capital
 * or punctuation mark, so two rules fail.
 */
const rules = [
  { reason: 'length', message: 'Minstens 8 tekens', pattern: /.{8}/ },
  { reason: 'digit', message: 'Een cijfer', pattern: /\d/ },
  { reason: 'capital', message: 'Een hoofdletter', pattern: /[A-Z]/ },
  { reason: 'sign', message: 'Een leesteken', pattern: /[^\w\s]/ },
].map(({ reason, message, pattern }) => (value: unknown) => ({
  reason,
  message,
  valid: pattern.test(String(value)),
}));

const addRules = async (input: HTMLVoxInputPasswordElement | null, touched: boolean) => {
  // Awaited one by one, which keeps the order of the list and has all rules in place before
  // validating.
  for (const rule of rules) await input?.addValidation?.(rule);
  if (touched) await input?.validate?.(true);
};

export const stories: Stories = {
  'To log in': () => <VoxInputPassword style={wide} label="Wachtwoord" required autocomplete="off" />,
  'To choose': () => (
    <>
      <VoxInputPassword style={wide} label="Nieuw wachtwoord" ref={(input) => void addRules(input, false)} />
      <VoxInputPassword
        style={wide}
        label="Te zwak"
        value="geheim12"
        ref={(input) => void addRules(input, true)}
      >
        <strong slot="validation-header">Je wachtwoord heeft nodig:</strong>
      </VoxInputPassword>
    </>
  ),
};
