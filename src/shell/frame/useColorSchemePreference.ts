/*
 * Reports the device's colour scheme to analytics as a user property: once on mount, then at each
 * change of a media query until unmount.
 */
import { useEffect } from 'react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';

const SCHEMES = ['dark', 'light'] as const;

/** Lets analytics know how many users have their phone in dark mode. */
export const useColorSchemePreference = () => {
  useEffect(() => {
    const queries = SCHEMES.map((scheme) => matchMedia(`(prefers-color-scheme: ${scheme})`));
    const report = () => {
      // With neither query matching, findIndex gives -1, so chosen is undefined and
      // 'no-preference' is sent.
      const chosen = SCHEMES[queries.findIndex(({ matches }) => matches)];
      FirebaseAnalyticsService.setUserProperty('colorMode', chosen ?? 'no-preference');
    };
    report();
    for (const query of queries) query.addEventListener('change', report);
    return () => {
      for (const query of queries) query.removeEventListener('change', report);
    };
  }, []);
};
