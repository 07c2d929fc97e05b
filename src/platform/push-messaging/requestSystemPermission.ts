/** Does nothing: only Android has a second permission for notifications. */
export async function requestSystemPermission() {}
