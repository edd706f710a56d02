/*
 * Builds the daily goals for defeated monsters, with one row for minor ones and one for bosses at
 * each grade of each era, 32 in all. Goals depend on the grade alone, while rewards grow with both
 * grade and era.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [COPPER, BOUND_INGOT, STAR_GLOW, ZQ] = [90330001, 90240001, 95330001, 90530001];
const [MINOR, BOSS] = [0, 1];
const GRADES = 4;
/**
 * The place in this list, not the number itself, scales the rewards, so the order must stay
 * ascending.
 */
const eras = [0, 101, 201, 301];
/** A gate that nobody reaches closes each list. */
const NEVER = 9999;

export default {
  ...opens({ 901151: {} }),
  daily_demon: eras.flatMap((era, worth) =>
    Array.from({ length: GRADES }, (_, i) => i + 1).flatMap((grade) => {
      // Grade 3 of era 201 gives 3 * 3 = 9, hence 180,000 COPPER for the minor goal and 135
      // BOUND_INGOT for the boss goal.
      const size = grade * (worth + 1);
      return [
        {
          era,
          grade,
          kind: MINOR,
          need: [40, 100, 200, 320][grade - 1] ?? 0,
          rewards: [[COPPER, 20_000 * size] as const, [ZQ, 40 * size] as const],
        },
        {
          era,
          grade,
          kind: BOSS,
          need: [2, 5, 9, 14][grade - 1] ?? 0,
          rewards: [[BOUND_INGOT, 15 * size] as const, [STAR_GLOW, 60 * size] as const],
        },
      ];
    }),
  ),
  blend: [
    { id: 25001, note: "每日计入伏魔的小妖数：关卡与数量", numbers: [0, 320, 40, 400, 90, 500, NEVER, 500] },
    { id: 25002, note: "每日计入伏魔的首领数：关卡与数量", numbers: [0, 14, 60, 20, NEVER, 20] },
  ],
  rule_help: [
    {
      id: 20028,
      title: "降服小妖",
      text: "每天击败的普通怪物都会计数，达到目标即可领取该档奖励。<br/>转生越高，奖励越丰厚；每日零点重新计数。",
    },
    { id: 20029, title: "诛灭妖王", text: "每天击败的首领单独计数，达到目标即可领取该档奖励。<br/>每日零点重新计数。" },
  ],
} satisfies Content;
