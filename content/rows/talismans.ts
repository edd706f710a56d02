/*
 * Expands each talisman into one recharge row and four step rows, which are tied together by the
 * rechargeId. The price counts twice: as what is paid and as the measure of how strong the steps
 * are.
 */
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import type { Content } from "../table";

const [ATTACK, LIFE, DEFENCE, PIERCE, CRIT, TOUGH] = [1, 2, 3, 4, 7, 8];
const INGOT = 90140001;

/** Each talisman: its function, its offer, its price, and what its steps give. */
const talismans = [
  [240, 31, "破军战符", 30, [ATTACK, PIERCE]],
  [24010, 32, "磐石战符", 30, [LIFE, DEFENCE]],
  [24020, 33, "七杀战符", 68, [ATTACK, CRIT]],
  [24030, 34, "天相战符", 68, [LIFE, TOUGH]],
] as const;
const worth: Readonly<Record<number, number>> = {
  [ATTACK]: 120,
  [LIFE]: 1500,
  [DEFENCE]: 60,
  [PIERCE]: 60,
  [CRIT]: 40,
  [TOUGH]: 40,
};
/** The levels of rebirth that its steps wait for. */
const steps = [101, 104, 203, 303];

export default {
  ...opens({ 240: {}, 24010: {}, 24020: {}, 24030: {} }),
  recharge: talismans.map(([, index, name, price]) => ({
    index,
    name,
    productId: `talisman_${index}`,
    productName: name,
    price,
    rewards: [[INGOT, price * 10] as const],
  })),
  fight_talisman: talismans.flatMap(([funcId, rechargeId, , price, attrIds]) =>
    steps.map((bornLev, i) => {
      // A price of 30 is the unit, and the step multiplies it: CRIT at 68 on the second step is 40
      // * 2 * 68 / 30, rounded to 181. An attribute without an entry in worth would give 0.
      // Rounding comes before scoreOf, so the score fits the values in the row.
      const attrs = attrIds.map((id) => [id, Math.round(((worth[id] ?? 0) * (i + 1) * price) / 30)] as const);
      return { bornLev, fight: scoreOf(attrs), attrs, funcId, rechargeId };
    }),
  ),
} satisfies Content;
