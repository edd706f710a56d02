/** What the role panel asks the systems that make a role stronger; each sets its own. */
export const growthFacts = {
  /** Whether a sprint ranking of this window runs. */
  isSprintOpen: (_panelId: number): boolean => false,
  /** One of them by its recharge id, or any. */
  hasFightTalisman: (_rechargeId?: number): boolean => false,
  hasMoneyCat: (): boolean => false,
  hasGauntlet: (): boolean => false,
  hasSupremePrivilege: (): boolean => false,
  /** The dragon in the gauntlet; 0 for none. */
  gauntletDragon: (): number => 0,
};
