export enum Command {
  /** Locks the session at once. */
  CLEAR_SESSION = 'CLEAR_SESSION',
}

type Listener = () => void;

const listeners = new Map<Command, Listener[]>();

/** Lets one part of the app ask another for something, without knowing it. */
export const CommandService = {
  runCommand(command: Command) {
    for (const listener of [...(listeners.get(command) ?? [])]) listener();
  },

  /** Gives the function that takes exactly this registration back. */
  on(command: Command, listener: Listener) {
    const registration = () => listener();
    listeners.set(command, [...(listeners.get(command) ?? []), registration]);
    return () => {
      const others = listeners.get(command)?.filter((registered) => registered !== registration);
      listeners.set(command, others ?? []);
    };
  },
};
