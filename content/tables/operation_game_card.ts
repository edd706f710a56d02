import { ints, num, pairs, prizes, table } from "../table";

/** The layers of the festival's card board. */
const t = table(
  "operation_game_card",
  { key: ["templateId", "level"] },
  {
    templateId: num(),
    level: num(),
    /** What a card costs. */
    costItem: pairs(),
    /** [currency, for each that is missing] */
    costGold: ints(),
    /** Which the player chooses from. */
    bigAward: pairs(),
    /** What the other cards hide. */
    rewards: prizes(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_game_card: typeof t;
  }
}
