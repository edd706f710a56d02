/** Stands for prestige in rewards. It is counted with the rank and lies in no purse. */
export const PRESTIGE = 97840001;
