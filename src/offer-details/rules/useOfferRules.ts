/*
 * Gathers the texts that tell who may react to an offer and who gets priority. Both hooks turn the
 * offer's own fields into texts first and append the policy rules of the portal after them, so
 * that order is also the order of the list. They return the rules with a show flag, which can be
 * true while the list is empty. The results are memoised on the offer and the texts, so an offer
 * must be replaced, not changed in place, to be seen.
 */
import { useMemo } from 'react';
import { useModelCategorie } from '@/housing/advert/useModelCategorie';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import type { Offer } from '@/housing/records/advertentie';
import { hasText, useTexts } from '@/translations/hasText';
import { type CandidateRule, mapPolicyRules } from './policyRules';
import { getRangeTexts } from './ranges';

/** Who may react. */
export const useOfferConditions = (offer: Offer) => {
  const texts = useTexts();
  return useMemo(() => {
    const ranges = getRangeTexts(
      {
        income: { min: offer.minimumIncome, max: offer.maximumIncome },
        age: { min: offer.minimumAge, max: offer.maximumAge },
        householdSize: { min: offer.minimumHouseholdSize, max: offer.maximumHouseholdSize },
        children: { min: offer.inwonendeKinderenMinimum, max: offer.inwonendeKinderenMaximum },
      },
      texts.t,
    );
    const rules: CandidateRule[] = [
      ...ranges.map((text) => ({ text })),
      ...mapPolicyRules(offer.reactieBeleidsregels, texts),
    ];
    // An offer that uses the income table is shown even when no rule has a text.
    return { rules, show: offer.huurinkomenstabelGebruiken || rules.length > 0 };
  }, [offer, texts]);
};

/** A range has a text for both bounds and one for each. */
const getRangeRule = (name: string, min?: number | null, max?: number | null) => {
  // Null, undefined and 0 all mean that there is no bound.
  if (!min && !max) return undefined;
  // The bounds that are set pick the key: 55 and 70 give VoorrangLeeftijdMinMax, 55 and 0 give
  // VoorrangLeeftijdMin.
  return { key: `Voorrang${name}${min ? 'Min' : ''}${max ? 'Max' : ''}`, values: { min, max } };
};

/** Who comes first. */
export const useOfferPriority = (offer: Offer) => {
  const texts = useTexts();
  // Reduced to a boolean, so the memo below reruns when a category appears or disappears and not
  // for a new object.
  const hasCategory = !!useModelCategorie(offer);
  const { extraInschrijfduurUitschakelenMogelijk } = usePortalConfiguration();
  return useMemo(() => {
    const groupKey = `sorteergroep_${offer.sorteergroep?.code}`;
    // Without a group the key above ends in "undefined", hence the check of the code first. A
    // group for which the portal has no text is left out too.
    const hasGroup = !!offer.sorteergroep?.code && hasText(texts, groupKey);
    // The portal must allow switching extra time off and the offer must have done so; either alone
    // adds no rule.
    const isExtraTimeOff = extraInschrijfduurUitschakelenMogelijk && offer.extraInschrijfduurUitgeschakeld;
    // Conditions that fail leave a falsy entry here, which the flatMap below drops. The order of
    // the entries is the order on screen.
    const builtIn: ({ key: string; values?: object } | false | undefined)[] = [
      hasGroup && { key: groupKey },
      getRangeRule('Leeftijd', offer.voorrangLeeftijdMin, offer.voorrangLeeftijdMax),
      getRangeRule('Huishoudgrootte', offer.voorrangHuishoudgrootteMin, offer.voorrangHuishoudgrootteMax),
      offer.voorrangGezinnenKinderen && { key: 'VoorrangVoorGezinnenMetKinderen' },
      offer.voorrangKernbinding && { key: 'VoorrangVoorKernbinding' },
      offer.voorrangAlleUrgenties && { key: 'VoorrangVoorUrgentie' },
      isExtraTimeOff && { key: 'extraInschrijfduur_title' },
    ];
    const rules: CandidateRule[] = [
      ...builtIn.flatMap((rule) => (rule ? [{ text: texts.t(rule.key, { ...rule.values }) }] : [])),
      ...mapPolicyRules(offer.sorteringBeleidsregels, texts),
    ];
    return { rules, show: hasCategory || rules.length > 0 };
  }, [offer, texts, hasCategory, extraInschrijfduurUitschakelenMogelijk]);
};
