/*
 * Lists the rewards for following the official account and for a rating, as flat runs of item and
 * count, and opens two folded functions.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
const COPPER = 90330001;

export default {
  ...opens({
    229: { place: -1, keepFolded: 1, uiName: "btn_gongzhonghao.png" },
    77000: { place: -1, keepFolded: 1, uiName: "btn_wenjuan.png" },
  }),
  blend: [
    { id: 46002, note: "关注公众号奖励", numbers: [BOUND_INGOT, 50, COPPER, 10_000] },
    { id: 190001, note: "评价奖励", numbers: [BOUND_INGOT, 50, COPPER, 10_000] },
  ],
} satisfies Content;
