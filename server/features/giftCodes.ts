import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";

type Gifts = readonly (readonly [itemId: number, count: number])[];

const STONE = 10120001;

/** What the codes bring. They stand here because all that lies in `content` goes to every client. */
export const giftCodes: ReadonlyMap<string, Gifts> = new Map<string, Gifts>([
  [
    "JIUMEN666",
    [
      [BOUND_INGOT, 66],
      [COPPER, 6666],
      [STONE, 20],
    ],
  ],
  ["XUNLONG888", [[BOUND_INGOT, 88]]],
]);
