/*
 * Registers the boss controller and ties scenes 4 and 10 to the functions that settle them.
 */
import type { Feature } from "../core/Feature";
import { BossDungeonCtrl } from "./BossDungeonCtrl";
import { settleCross, settleField } from "./settlements";

export default {
  controllers: [() => BossDungeonCtrl.instance],
  scenes: {
    4: { settle: settleField },
    10: { settle: settleCross },
  },
} satisfies Feature;
