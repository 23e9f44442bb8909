const { process } = globalThis as { process?: { env: Record<string, string | undefined> } };
/** What app and service are both built with. */
export const settings: Record<string, string | undefined> = import.meta.env ?? process?.env;
