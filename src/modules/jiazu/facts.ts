/** The player's guild, and its fights. */
export const jiazuFacts = {
  /** "" for who has none. */
  guildName: (): string => "",
  carriesBomb: (_roleId: number): boolean => false,
  /** The skill whose warning marks who carries the bomb. */
  bombSkill: (): number => 0,
  /** The player has left the quiz. */
  leaveQuiz: (): void => {},
};
