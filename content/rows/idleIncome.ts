import { opens } from "../plan/opens";
import type { Content } from "../table";

/** What a role earns in an hour on the field without a hand being lifted, by the gate that waits for it. */
const idleIncomeAt = (gate: number): { readonly exp: number; readonly copper: number } => ({
  exp: 600 + 60 * Math.round(gate ** 1.5),
  copper: 6000 + 600 * gate,
});

const [FIRST, LAST] = [3, 121];

export default {
  ...opens({ 900900: {} }),
  onhook_income: Array.from({ length: LAST - FIRST + 1 }, (_, i) => ({ level: FIRST + i, ...idleIncomeAt(FIRST + i) })),
  blend: [
    { id: 900930, note: "排行提示：战力与差距提示的显示时长和间隔（毫秒）", numbers: [5000, 60_000, 5000, 90_000] },
    {
      id: 900931,
      note: "冲榜提示展示的战力（按类型）",
      numbers: [0, 12_000, 12_000, 15_000, 15_000, 18_000, 18_000, 20_000, 20_000, 20_000],
    },
    {
      id: 900932,
      note: "飞升提示展示的战力（按类型）",
      numbers: [0, 20_000, 20_000, 24_000, 24_000, 28_000, 28_000, 30_000, 30_000, 30_000],
    },
  ],
} satisfies Content;
