/** Where the widgets at the sides of the battle screen begin, from the bottom. */
export const zhandouFacts = {
  bottom: (): number => 330,
  getLetBottmStartValue: (): number => 250,
  /** A list lies where the last lines of the chat would be. */
  coversChat: (): boolean => false,
  /** The role leaves the treasures of bosses alone. */
  skipsCoffins: (): boolean => false,
};
