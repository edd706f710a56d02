/** The two things that may be gathered for the daily treasure, by their ids in the NPC table. */
export const dayDropTreasureFacts = { npcs: (): readonly [spirit: number, law: number] => [0, 0] };
