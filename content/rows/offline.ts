/*
 * Supplies the two offline limits, which are told apart by their order.
 */
import type { Content } from "../table";

export default {
  blend: [{ id: 15101, note: "离线收益：最多计算的分钟数、弹出提示所需的分钟数", numbers: [1440, 10] }],
} satisfies Content;
