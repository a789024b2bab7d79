/*
 * Forwards chat calls to the native plugin or, in a browser, to a class that only logs or fails.
 * `chat` turns plain arguments into the option objects of `ChatPlugin` and hands them to
 * `plugin.call`, which loads the plugin before it runs the call. The unread count comes two ways:
 * asked for once, or heard through an event.
 */
import { nativePlugin } from './shell';

export interface ChatSettings {
  INTEGRATION_ID: string;
  region?: string;
  statusBarStyle?: string;
  primaryColor: string;
  textColor: string;
}

export interface ChatPlugin {
  initialize(settings: ChatSettings): Promise<unknown>;
  show(options: { startText: string }): Promise<unknown>;
  loginUser(user: { externalId: string; jwt: string }): Promise<unknown>;
  logoutUser(): Promise<unknown>;
  setUser(user: { firstName: string }): Promise<unknown>;
  setUserProperties(properties: { address: string; contractID: string }): Promise<unknown>;
  getUnreadCount(): Promise<{ unreadCount: number }>;
  setLanguage(options: { language: string }): Promise<unknown>;
}

/** There is no chat in a browser: calls leave a line in the console. */
export class SunshineConversationsPluginWeb implements ChatPlugin {
  async initialize(settings: ChatSettings) {
    console.log('initialize callback', settings);
  }
  async show() {
    console.log('show call');
  }
  async loginUser() {
    console.log('login user');
  }
  async logoutUser() {
    console.log('logout user');
    // Unlike the calls that merely log, this one rejects, so callers of `chat.logoutUser()` must
    // expect a failure in a browser.
    throw new Error('logoutUser has no web implementation');
  }
  async setUser() {
    console.log('setUser');
  }
  async setUserProperties() {
    console.log('setUserProperties');
  }
  /**
   * There is no count to give, so a browser answers with a rejection and not with 0.
   */
  async getUnreadCount(): Promise<never> {
    console.log('getUnreadCount');
    throw new Error('getUnreadCount has no web implementation');
  }
  async setLanguage() {
    console.log('setLanguage');
  }
  /**
   * Not part of `ChatPlugin`, but `listen` calls it on whatever serves as the plugin. Without it,
   * listening in a browser would end as a failure in the console.
   */
  async addListener() {
    return { remove: async () => {} };
  }
}

const plugin = nativePlugin<ChatPlugin>('SunshineConversationsPlugin', () => ({
  plugin: new SunshineConversationsPluginWeb(),
}));

export const chat = {
  initialize: (settings: ChatSettings) => plugin.call((service) => service.initialize(settings)),
  show: (startText: string) => plugin.call((service) => service.show({ startText })),
  loginUser: (externalId: string, jwt: string) =>
    plugin.call((service) => service.loginUser({ externalId, jwt })),
  logoutUser: () => plugin.call((service) => service.logoutUser()),
  setUser: (firstName: string) => plugin.call((service) => service.setUser({ firstName })),
  setUserProperties: (address: string, contractID: string) =>
    plugin.call((service) => service.setUserProperties({ address, contractID })),
  getUnreadCount: async () => (await plugin.call((service) => service.getUnreadCount())).unreadCount,
  setLanguage: (language: string) => plugin.call((service) => service.setLanguage({ language })),
  // Gives at once the function that ends the listening. A payload of `{ unreadCount: 3 }` reaches
  // the listener as 3.
  onUnreadCountChange: (listener: (unreadCount: number) => void) =>
    plugin.listen<{ unreadCount: number }>('unreadCountChange', ({ unreadCount }) => listener(unreadCount)),
};
