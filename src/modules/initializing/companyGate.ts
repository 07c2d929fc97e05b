type GroupId = string | null | undefined;

export type CompanyGate = {
  publicAccess: { active?: unknown } | null;
  /** Numbers; a text in the list lets nobody in. */
  clientGroups: unknown;
};

/** Whether the company's people may use the app, by the id of its group. */
export function isEnableToUseApp(groupId: GroupId, { publicAccess, clientGroups }: CompanyGate) {
  if (publicAccess?.active) return true;
  if (!Array.isArray(clientGroups)) throw new Error('client_groups is no list');
  return clientGroups.includes(Number(groupId));
}
