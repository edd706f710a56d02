/*
 * Registers the controller, the lazily loaded panel as window 2386, and entry 409, whose countdown
 * reads and writes the shared gift record.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { getyuwanFacts } from "./facts";
import { GetyuwanCtrl } from "./GetyuwanCtrl";

const ATLASES = ["common", "item", "shangyehua"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => GetyuwanCtrl.instance],
  windows: [[2386, PANEL, () => import("./GetYuwanPanel"), ATLASES, 1, 409]],
  entries: {
    409: {
      countdown: { kind: 0, event: "GETYUWAN_UPDATE", left: untilGift, passed: keepTime },
      bubble: { redPoints: ["yuwanRp"] },
      isOver: () => (getyuwanFacts.gift()?.awardStat ?? 0) > 0,
    },
  },
} satisfies Feature;

/**
 * Function declarations are hoisted, so the object above can use them. Only a running time is
 * lowered: NaN and 0 stay, and a negative rest becomes 0.
 */
function keepTime(left: number): void {
  const gift = getyuwanFacts.gift();
  if (gift && gift.time > 0) gift.time = Math.max(0, left);
}

function untilGift(): number {
  const gift = getyuwanFacts.gift();
  return gift?.awardStat === 0 ? gift.time : 0;
}
