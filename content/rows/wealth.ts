/*
 * Turns ascending thresholds into closed ranges, each ending one below the next start: 0 to
 * 99,999, then 100,000 to 9,999,999, the last practically open.
 */
import type { Content } from "../table";

const TEN_THOUSAND = 10_000;

const frames = [
  { from: 0, bg: "common/img_common_shenjia_lan_di.png" },
  { from: 10 * TEN_THOUSAND, bg: "common/img_common_shenjia_hong_di.png" },
  { from: 1000 * TEN_THOUSAND, bg: "common/img_common_shenjia_jin_di.png" },
];

export default {
  shenjia_display: frames.map(({ from, bg }, i) => ({
    range: [from, (frames[i + 1]?.from ?? Number.MAX_SAFE_INTEGER) - 1],
    bg,
  })),
} satisfies Content;
