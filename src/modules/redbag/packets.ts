/** The rows of the table, by what brings them. */
export const packetKinds = { wedding: 1, summit: 2, guild: 3, own: 4 } as const;
/** With it a player puts up a packet in his own name. */
export const OWN_PACKET = 18242302;
