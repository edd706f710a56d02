/** The room in which the player waits for his team; the team copies fill it in. */
export const teamRoom = {
  isWaiting: (): boolean => false,
  /** Asks whether he leaves it; answers false when he stays. */
  leave: async (): Promise<boolean> => true,
};
