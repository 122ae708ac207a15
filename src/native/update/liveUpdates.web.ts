/** A page is up to date whenever it is loaded. */
export async function installWaitingUpdate(): Promise<void> {}
export async function fetchUpdate(): Promise<void> {}
