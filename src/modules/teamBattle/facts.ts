/** Team copies, and the room in which the player waits for his team. */
export const teamBattleFacts = {
  isWaiting: (): boolean => false,
  /** Asks whether he leaves the room; answers false when he stays. */
  leave: async (): Promise<boolean> => true,
  /** Calls into copies that wait for an answer. */
  invitations: (): number => 0,
};
