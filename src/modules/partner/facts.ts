/** The heads of the partners who fight beside the player, by their duty from 1 to 3; "" for nobody. */
export const partnerFacts = { head: (_duty: number): string => "" };
