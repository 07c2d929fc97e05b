/*
 * Holds the beneficiary state of the app and the actions that change it. Profiles come from the
 * server or from the storage, are written to the storage after a request, and reach the screens
 * through `change`. The selected profile is tracked by its position, which is corrected by id when
 * a new list arrives. `getBeneficiary` loads and reports errors, whereas `updateBeneficiary`
 * renews the data and keeps the old ones if the answer is worse. Both check after their waits
 * whether the request has been given up.
 */
import { useApolloClient } from '@apollo/client/react';
import { useMemo, useRef, useState } from 'react';
import type { BeneficiaryProfile } from '@/records/beneficiary';
import type { Complete } from '@/records/given';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { getJsonRC } from '@/services/firebase';
import { graphQLErrorsOf, isConnectionError, withoutGaps } from '@/services/graphql';
import { leaveProfile } from '@/services/leave-session';
import { markProfileStale, readStoredProfile } from '@/services/profile';
import { watchRequests } from '@/services/session-reset';
import { useStatus } from '@/services/status';
import { useCompanyRules, useCompanyRulesByAppBenefits } from './accessors';
import {
  type BeneficiaryActions,
  type BeneficiaryState,
  startingState,
} from './BeneficiaryContext';
import { type GroupIds, getParameter, isSubsidized } from './companyFlags';
import { QUERY_BENEFICIARY_PROFILES_BY_IDENTITY } from './contextDocuments';
import { profileState } from './profileState';
import { getAllStatus, getProfileStatus } from './profileStatus';
import {
  markForUpdate,
  readProfiles,
  readSelection,
  takeUpdateMarker,
  writeProfiles,
  writeSelection,
} from './storedData';

export function useBeneficiary(): readonly [BeneficiaryState, BeneficiaryActions] {
  const client = useApolloClient();
  const { saveCompanyFeatureToggle } = useCompanyRules();
  const { saveCompanyFirebaseParameters } = useCompanyRulesByAppBenefits();
  const { addError } = useStatus();

  // Actions read and write this reference, because they may follow each other before React draws again.
  const [state, draw] = useState(startingState);
  // The newest state, ahead of what is drawn. An action that read `state` instead would see the
  // values of an earlier drawing.
  const latest = useRef(startingState);
  const selected = useRef<number | null>(null);
  // The error of the last accepted answer; `update` compares new errors with it.
  const failure = useRef<unknown>(undefined);

  const actions = useMemo<BeneficiaryActions>(() => {
    // The reference changes first, so two calls in a row, say with `loading` and then `error`,
    // keep both fields. The merge is shallow: `data` must be given whole.
    const change = (fields: Partial<BeneficiaryState>) => {
      latest.current = { ...latest.current, ...fields };
      draw(latest.current);
    };

    const request = async () => {
      // Taken before the query, so that a sign-out or a change of profile during the request is
      // noticed afterwards.
      const isGivenUp = watchRequests();
      // With the policy `all`, an answer can bring data and errors together, so callers must look
      // at both.
      const { data, error } = await client.query({
        query: QUERY_BENEFICIARY_PROFILES_BY_IDENTITY,
        fetchPolicy: 'no-cache',
        errorPolicy: 'all',
      });
      const answer = data?.Beneficiary_profilesByIdentity;
      const profiles = answer && withoutGaps(answer);
      profiles satisfies Complete<readonly BeneficiaryProfile[], typeof profiles>;
      return { error, profiles, isGivenUp };
    };

    /** Finds the selected profile in a new list, which may lack a profile that was before it. */
    const findSelected = (profiles: readonly BeneficiaryProfile[], last: number) => {
      const id = latest.current.data.currentBeneficiary?.id;
      // Example: profile "c" was at position 2 and the new list is "a", "c". Position 2 is empty,
      // the search finds "c" at 1, and 1 becomes the selection in memory and in the storage.
      // Without a known id, only the position counts.
      if (!id || profiles[last]?.id === id) return profiles[last];
      const index = profiles.findIndex((profile) => profile.id === id);
      if (index < 0) return undefined;
      selected.current = index;
      writeSelection(index).catch(ignore);
      return profiles[index];
    };

    // Leaving out the second argument keeps the current profile. Passing undefined does the same,
    // so callers that want to clear it must pass null.
    const showProfiles = (
      beneficiaryProfiles: readonly BeneficiaryProfile[],
      currentBeneficiary = latest.current.data.currentBeneficiary,
    ) => change({ data: { currentBeneficiary, beneficiaryProfiles } });

    const refresh = async (profiles: readonly BeneficiaryProfile[], isGivenUp: () => boolean) => {
      // The position in memory goes before the stored one; if neither exists, the first profile is
      // taken.
      const last = selected.current ?? (await readSelection()) ?? 0;
      await writeProfiles(profiles).catch(ignore);
      await markProfileStale().catch(ignore);
      const user = await readStoredProfile();
      // The person has signed out meanwhile, or has chosen another profile.
      if (isGivenUp()) return;
      // If the selected profile no longer exists, the first one is used.
      const profile = findSelected(profiles, last) ?? profiles[0];
      // Nothing waits from here on, so the check above holds for all steps below. An empty list
      // clears the current profile and ends here.
      showProfiles(profiles, profile ?? null);
      if (!profile) return;

      // The two company fields are kept by other hooks and must not get into this state; the rest
      // fits `change` as it is.
      const { companyFeatureToggle, companyFirebaseParameters, ...state } = profileState(
        profile,
        user,
      );
      change(state);
      saveCompanyFeatureToggle(companyFeatureToggle);
      saveCompanyFirebaseParameters(companyFirebaseParameters);
    };

    const update = async () => {
      change({ loading: true, error: false });
      try {
        const { profiles, error, isGivenUp } = await request();
        // The new data may lack what the old ones lack, too. Otherwise a field that always fails would keep
        // all others from being renewed.
        const known = failedFields(failure.current);
        // If the last failure was at ["a",0] and the new ones are at ["a",0] and ["a",1], the
        // second is new and the answer is dropped. An error without a path counts as new, since it
        // can't be compared.
        const hasNewGaps = failedFields(error).some((field) => !field || !known.includes(field));
        if (!profiles || hasNewGaps) return;
        // Recorded only for an accepted answer, so that a dropped one doesn't make its gaps count
        // as known. An answer without errors empties the record.
        failure.current = error;
        await refresh(profiles, isGivenUp);
      } catch {
        // The old data stay in use.
      } finally {
        // Also runs after the early return above, so `loading` doesn't stay on when an answer is
        // dropped.
        change({ loading: false });
      }
    };

    return {
      async getBeneficiary() {
        failure.current = undefined;
        try {
          const { profiles, error, isGivenUp } = await request();
          // An error doesn't end the action: profiles that came with it are still stored and
          // shown.
          if (error) {
            failure.current = error;
            change({ error: true, loading: false });
            if (isConnectionError(error)) addError({ message: CONNECTION_ERROR });
          }
          // The only profile may have failed.
          if (!profiles || (error && profiles.length === 0)) return null;
          // Unlike in `refresh`, a failed write is not ignored here: it leads to the `catch`, and
          // the caller gets null.
          await writeProfiles(profiles);
          if (isGivenUp()) return null;
          // The result depends on the selection: the whole list if there is none, otherwise the
          // one profile, or undefined if it is gone from the list.
          if (selected.current === null) {
            showProfiles(profiles);
            return profiles;
          }
          const profile = findSelected(profiles, selected.current);
          showProfiles(profiles, profile ?? null);
          return profile;
        } catch {
          return null;
        }
      },

      getBeneficiaryFailure: () => failure.current,

      updateBeneficiary: update,

      resetBeneficiary() {
        // Clears the selection in memory only; the stored position is not touched here.
        selected.current = null;
        const { data, beneficiary, company, isBeneficiaryVorna } = startingState;
        change({ data, beneficiary, company, isBeneficiaryVorna });
      },

      async initializeBeneficiaryData() {
        // A set marker is used up here, so null comes back once and the next call reads the stored
        // data.
        if (await takeUpdateMarker()) return null;
        const profiles = await readProfiles();
        const index = await readSelection();
        // The first profile is returned but not selected, so `selected` stays null and
        // `getBeneficiary` will still give the whole list.
        if (index === null) {
          showProfiles(profiles);
          return profiles[0];
        }
        selected.current = index;
        showProfiles(profiles, profiles[index] ?? null);
        return profiles[index];
      },

      async saveSelectedBeneficiaryProfile(index) {
        const { currentBeneficiary: last, beneficiaryProfiles } = latest.current.data;
        // Runs before the position changes; if it fails, the old selection stays in place. The
        // first choice has no profile to leave.
        if (last) await leaveProfile();
        await writeSelection(index).catch(ignore);
        selected.current = index;
        const currentBeneficiary = beneficiaryProfiles?.[index] ?? null;
        change({ data: { currentBeneficiary, beneficiaryProfiles } });
      },

      getAllStatus,
      getProfileStatus,
      updateBeneficiaryInNextLaunch: markForUpdate,
      resetBeneficiaryError: () => change({ error: false }),
      saveBeneficiaryData: (beneficiary) => change({ beneficiary }),
      saveCompanyData: (company) => change({ company }),
      saveCustomBenefitsHTML: (html) => change({ customBenefitsHTML: html }),
      saveIsBeneficiaryVorna: (isVorna) => change({ isBeneficiaryVorna: isVorna }),
      saveIsPharmacyAuthorized: (isAuthorized) => change({ isPharmacyAuthorized: isAuthorized }),
      // Reads the reference when called, so the answer fits the newest company although the
      // actions are created only once per set of dependencies.
      showSubsidized: () =>
        isSubsidized(latest.current.company, getJsonRC<GroupIds>('specific_rules_by_company', [])),
      getFeatureFlag: (name) => getParameter(latest.current.company, name),
    };
  }, [client, addError, saveCompanyFeatureToggle, saveCompanyFirebaseParameters]);

  return [state, actions];
}

/** The fields that have failed. An error may not name its field. */
const failedFields = (error: unknown) =>
  graphQLErrorsOf(error).map(({ path }) => path && JSON.stringify(path));

/**
 * For writes whose failure must not stop the action, because the state in memory is enough to go
 * on.
 */
const ignore = () => undefined;
