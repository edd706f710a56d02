type SendBroadcast = (broadcastId: number, numbers: readonly number[], texts: readonly string[]) => void;

/** Takes a call for help to the guild. The chat puts itself here; without it nobody is asked to call. */
export const guildCall: { send: SendBroadcast | null } = { send: null };
