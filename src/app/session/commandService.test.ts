/*
 * Checks with one listener, registered twice, that every registration of a command is run and
 * taken back by itself.
 */
import { expect, it, vi } from 'vitest';
import { Command, CommandService } from './commandService';

it('runs each registration of a command until it is taken back', () => {
  const listener = vi.fn();
  CommandService.runCommand(Command.CLEAR_SESSION);
  const stopFirst = CommandService.on(Command.CLEAR_SESSION, listener);
  const stopSecond = CommandService.on(Command.CLEAR_SESSION, listener);
  CommandService.runCommand(Command.CLEAR_SESSION);
  expect(listener).toHaveBeenCalledTimes(2);

  stopFirst();
  // A second call finds its registration gone and must spare the other one, so the count goes from
  // 2 to 3.
  stopFirst();
  CommandService.runCommand(Command.CLEAR_SESSION);
  expect(listener).toHaveBeenCalledTimes(3);

  stopSecond();
  CommandService.runCommand(Command.CLEAR_SESSION);
  expect(listener).toHaveBeenCalledTimes(3);
});
