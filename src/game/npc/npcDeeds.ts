/** What NPCs do for whom they are tapped by, by their functions; nothing is gathered there. Features add theirs. */
export const npcDeeds = new Map<number, (npcId: number) => void>();
