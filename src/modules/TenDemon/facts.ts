/** The ten-demon tower: the function whose levels the player climbs; 0 for none. */
export const tenDemonFacts = { curFuncId: (): number => 0 };
