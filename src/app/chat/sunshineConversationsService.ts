/*
 * Stands between the app and the platform's chat and holds back calls until the chat has started.
 * A successful initialize opens the gate, then applies a language chosen earlier and logs in the
 * user of the stored token. The state lives in this module, so all callers share it.
 */
import type { EnvironmentConfig } from '@/app/config/config';
import { chat } from '@/app/platform/chat';
import { JwtService } from '@/app/session/jwtService';
import { SecureStorageService } from '@/app/storage/secureStorageService';

export const CHAT_TOKEN = 'CHAT_TOKEN';

interface ChatColors {
  palette: { primary: { main: string; contrastText: string } };
}

/**
 * Becomes true once the chat has started, and logging out does not set it back.
 */
let isInitialized = false;
/** Chosen before the chat was there: a slow network brings it after the first page. */
let earlyLanguage: string | undefined;

/** The chat with the customer. Without an integration in the configuration every call does nothing. */
export const SunshineConversationsService = {
  get isInitialized() {
    return isInitialized;
  },

  async initialize({ customerTheme, Config }: { customerTheme: ChatColors; Config: EnvironmentConfig }) {
    const { integration_id: integrationId, region } = Config.sunshineconversations ?? {};
    if (!integrationId) return;
    const { main, contrastText } = customerTheme.palette.primary;
    await chat.initialize({
      INTEGRATION_ID: integrationId,
      region,
      statusBarStyle: Config.ios?.UIStatusBarStyle,
      primaryColor: main,
      textColor: contrastText,
    });
    // Set before the calls below, because loginUser returns at once while it is false. If
    // chat.initialize throws, it stays false.
    isInitialized = true;
    const report = (error: unknown) => console.error('The chat is not quite ready', error);
    // Neither call is awaited: when one fails it is logged, and the chat still counts as started.
    if (earlyLanguage) chat.setLanguage(earlyLanguage).catch(report);
    SunshineConversationsService.loginUser().catch(report);
  },

  async show(startText = '') {
    if (isInitialized) await chat.show(startText);
    else console.warn('SunshineConversationsService.show() has been called without being initialized!');
  },

  /** Without a token the user of the stored one is logged in again. */
  async loginUser(newToken?: string) {
    if (!isInitialized) return console.log('SunshineConversationsService: not initialized');
    if (newToken) await SecureStorageService.set(CHAT_TOKEN, newToken);
    const token = newToken ?? (await SecureStorageService.tryGet<string>(CHAT_TOKEN));
    if (!token) return;
    // The chat takes the user's id beside the token, so it is read from the token's own payload:
    // {"external_id":"user-5"} logs in user-5.
    const payload = JwtService.decode<{ external_id?: string }>(token);
    if (!payload) throw new Error('The chat token cannot be decoded');
    if (!payload.external_id) {
      throw new Error(`'external_id' not found in payload ${JSON.stringify(payload)}`);
    }
    await chat.loginUser(payload.external_id, token);
  },

  async logoutUser() {
    if (!isInitialized) return console.log('SunshineConversationsService: not initialized');
    await chat.logoutUser();
  },

  async setUserInfo(firstName: string, contractId: string, address: string) {
    if (!isInitialized) return;
    await chat.setUser(firstName);
    await chat.setUserProperties(address, contractId);
  },

  async getUnreadCount() {
    return isInitialized ? chat.getUnreadCount() : 0;
  },

  async setLanguage(language: string) {
    // Before the start the last language chosen wins; initialize passes it on.
    if (isInitialized) await chat.setLanguage(language);
    else earlyLanguage = language;
  },
};
