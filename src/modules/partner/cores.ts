import type { RowOf } from "../../../content/table";

/**
 * How often a core's base values count at a level: each stretch of levels has a ratio of its own. The first one begins
 * at level 1 whatever it says.
 */
export function coreFactor(
  { add, lv_limit }: Pick<RowOf<"partner_lianhua">, "add" | "lv_limit">,
  level: number,
): number {
  let sum = 0;
  for (let i = 0; i < add.length; i += 2) {
    const from = i === 0 ? 1 : (add[i] ?? 1);
    if (from > level) break;
    const to = Math.min(level, (add[i + 2] ?? lv_limit + 1) - 1);
    sum += (to - from + 1) * (add[i + 1] ?? 0);
  }
  return sum;
}
