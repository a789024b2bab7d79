/** Fixed once for the page: whom the app runs for, and against which back ends. */
export const customer = window.APP_CUSTOMER || __APP_CUSTOMER__;
export const environment = window.APP_ENVIRONMENT || 'production';
