/** Only Android has a permission of the system's own. */
export async function requestSystemPermission() {}
