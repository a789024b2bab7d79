import { answerWithin } from '@/app/platform/answerWithin';
import { isNative } from '@/app/platform/shell';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import {
  initialSessionState,
  type SessionState,
  setAuthenticated,
  setChecked,
  setValidSession,
} from '@/app/store/sections/session';
import { DigitCodeService } from './digitCodeService';

const STORAGE_KEY = 'sessionExpireTime';
/** In seconds. On a phone no session lasts longer. */
const DEFAULT_LIFETIME = 600;
export const BROWSER_LIFETIME = 86_400;
/** In seconds. Phones correct their clocks by a little now and then. */
const CLOCK_TOLERANCE = 60;
/** In ms. */
const PATIENCE = 3000;

interface SessionStore {
  getState(): { session: SessionState };
  dispatch(action: ReturnType<typeof setAuthenticated | typeof setValidSession | typeof setChecked>): unknown;
}

interface SessionEvents {
  SESSION_ACTIVATED: { expireTime: Date };
}
type SessionEvent = keyof SessionEvents;
type Listener<Event extends SessionEvent> = (payload: SessionEvents[Event]) => void;

/**
 * A login stays on the phone, but the app is locked between uses: a session is valid until an expiry
 * time in secure storage, and the access code or biometrics start the next one.
 */
export class SessionServiceClass {
  readonly events = { SESSION_ACTIVATED: 'SESSION_ACTIVATED' } as const;

  private store?: SessionStore;
  private readonly listeners: { [Event in SessionEvent]: Set<Listener<Event>> } = {
    SESSION_ACTIVATED: new Set(),
  };

  /** Grows whenever the session changes, so that a question asked before cannot undo the change. */
  private changes = 0;
  /** Holds even when the stored expiry could not be removed. */
  private ended = false;
  /** Counts while the phone has not stored it, or can't. */
  private unstoredExpiry?: Date;

  init(store: SessionStore) {
    this.store = store;
  }

  async isValid(): Promise<boolean> {
    const { authenticated, checked, validSession } = this.getStoreState();
    if (!checked || !authenticated) {
      if (validSession) this.setValidSession(false);
      return false;
    }
    const changesBefore = this.changes;
    const expireTime = await this.getCurrentSessionExpireTime();
    if (changesBefore !== this.changes) return this.isValid();
    const left = expireTime.getTime() - Date.now();
    const longest = isNative() ? DEFAULT_LIFETIME : BROWSER_LIFETIME;
    // More than a session ever lasts is left when the clock was set back: the app would not lock for as long.
    const isValid = !this.ended && left > 0 && left <= (longest + CLOCK_TOLERANCE) * 1000;
    this.setValidSession(isValid);
    // A clock set back later must not bring it to life. Another window of a browser may have unlocked the app already.
    if (!isValid && !this.ended && isNative() && expireTime.getTime() > 0) this.clearSession();
    return isValid;
  }

  /** Starts or extends the session. */
  async activateSession(lifetime = DEFAULT_LIFETIME) {
    const expireTime = await this.setCurrentSessionExpireTime(isNative() ? lifetime : BROWSER_LIFETIME);
    this.publish('SESSION_ACTIVATED', { expireTime });
  }

  /** For a user who is busy; an app that is locked stays so. */
  async extendSession() {
    if (await this.isValid()) await this.activateSession();
  }

  /** Locks the app; the access code stays. */
  async clearSession() {
    try {
      await this.removeCurrentSessionExpireTime();
    } catch (error) {
      console.error('Removing the session expiry failed', error);
      // An expiry left behind would unlock the app again at the next start.
      if (this.ended) await SecureStorageService.set(STORAGE_KEY, 0).catch(console.error);
    }
  }

  /** Whether a locked session can be unlocked. */
  async canActivate(): Promise<boolean> {
    const { authenticated, checked } = this.getStoreState();
    return checked && authenticated && DigitCodeService.hasDigitCode();
  }

  /** For what opens after a while: who comes back to the app may not have been locked out yet. */
  async isLocked(): Promise<boolean> {
    return !(await this.isValid()) && this.canActivate();
  }

  setAuthenticated(authenticated: boolean) {
    this.changes += 1;
    this.store?.dispatch(setAuthenticated(authenticated));
    this.setChecked();
    this.isValid();
  }

  /** Gives the function that takes exactly this registration back. */
  addListener<Event extends SessionEvent>(event: Event, listener: Listener<Event>) {
    const listeners = this.listenersOf(event);
    const registration: Listener<Event> = (payload) => listener(payload);
    listeners.add(registration);
    return () => {
      listeners.delete(registration);
    };
  }

  publish<Event extends SessionEvent>(event: Event, payload: SessionEvents[Event]) {
    for (const listener of [...this.listenersOf(event)]) listener(payload);
  }

  /** The epoch when there is no session. */
  async getCurrentSessionExpireTime() {
    return this.unstoredExpiry ?? new Date((await SecureStorageService.tryGet<number>(STORAGE_KEY)) ?? 0);
  }

  async setCurrentSessionExpireTime(seconds: number) {
    this.changes += 1;
    this.ended = false;
    this.setValidSession(true);
    const expireTime = new Date(Date.now() + seconds * 1000);
    this.unstoredExpiry = expireTime;
    const storing = SecureStorageService.set(STORAGE_KEY, expireTime.getTime()).then(
      () => {
        this.unstoredExpiry = undefined;
      },
      (error) => console.error('The expiry of the session could not be stored', error),
    );
    // It counts already: a phone that takes its time keeps nobody waiting.
    await answerWithin(PATIENCE, () => storing).catch(() => {});
    return expireTime;
  }

  async removeCurrentSessionExpireTime() {
    this.changes += 1;
    this.ended = true;
    this.setValidSession(false);
    await SecureStorageService.remove(STORAGE_KEY);
  }

  getStoreState(): SessionState {
    return this.store?.getState().session ?? initialSessionState;
  }

  setValidSession(isValid: boolean) {
    if (this.getStoreState().validSession !== isValid) this.store?.dispatch(setValidSession(isValid));
    this.setChecked();
  }

  setChecked() {
    if (!this.getStoreState().checked) this.store?.dispatch(setChecked(true));
  }

  private listenersOf<Event extends SessionEvent>(event: Event) {
    if (!Object.hasOwn(this.events, event)) {
      throw new Error(`Unknown event \`${event}\` in SessionService`);
    }
    return this.listeners[event];
  }
}

export const SessionService = new SessionServiceClass();
