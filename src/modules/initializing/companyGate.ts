type GroupId = string | null | undefined;

export type CompanyGate = {
  publicAccess: { active?: unknown } | null;
  /** The ids of the groups as numbers. A text in this list matches no group. */
  clientGroups: unknown;
};

/** Whether the people of a company may use the app. The id of the company's group decides. */
export function isEnableToUseApp(groupId: GroupId, { publicAccess, clientGroups }: CompanyGate) {
  if (publicAccess?.active) return true;
  if (!Array.isArray(clientGroups)) throw new Error('client_groups is not a list');
  return clientGroups.includes(Number(groupId));
}
