/** Scene types that choose targets in a way of their own. */
export const targetChoosers = new Map<number, (id: number, isBoss: boolean) => void>();
