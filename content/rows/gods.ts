/*
 * Lays out five gods who are woken one after another, each with a skill and three tasks. Position
 * in the list of gods is what joins the tables: it gives the grade, the skill id and the column of
 * task counts. A new god therefore needs a sixth number in each counts list, or its tasks would
 * ask for 0.
 */
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Pair = readonly [attrId: number, value: number];

const [ATTACK, LIFE, DEFENCE, PIERCE, CRIT] = [1, 2, 3, 4, 7];
const STRENGTHENING_STONE = 10120001;
const CLASS = 10_000;
/**
 * A skill id is this class plus the god's place, times 10,000, plus 1: 23100001 for the first god
 * and 23140001 for the fifth. The god's row and the skill's row compute it separately and must
 * agree.
 */
const FIRST_CLASS = 2310;

/** From the one who parted heaven and earth to the one who measures time. */
const gods: readonly (readonly [title: string, skill: string, icon: string, attrs: readonly Pair[], effect: string])[] =
  [
    ["盘古", "开天一斧", "kaitian", [[ATTACK, 300]], "攻击提升300"],
    ["女娲", "炼石补天", "butian", [[LIFE, 5000]], "生命提升5000"],
    ["伏羲", "八卦天机", "bagua", [[PIERCE, 200], [ATTACK, 200]], "破防与攻击各提升200"], // biome-ignore format: one a line
    ["祝融", "焚天烈焰", "fentian", [[CRIT, 200], [ATTACK, 400]], "暴击提升200，攻击提升400"], // biome-ignore format: one a line
    ["烛龙", "昼夜轮转", "zhouye", [[LIFE, 12_000], [DEFENCE, 500]], "生命提升12000，防御提升500"], // biome-ignore format: one a line
  ];

/** What they ask for, from the first to the last. */
const tasks = [
  { aim: "level", funcId: 46, describe: "角色等级达到$级", counts: [40, 46, 52, 60, 70] },
  { aim: "gates", funcId: 46, describe: "闯关通过第$关", counts: [38, 45, 54, 66, 80] },
  { aim: "kill", funcId: 1, describe: "击败$只墓中凶物", counts: [500, 1500, 4000, 9000, 20_000] },
] as const;

const grades = gods.map((_, i) => i + 1);

export default {
  ...opens({ 130: {} }),
  gushen: gods.map(([title], i) => ({
    grade: i + 1,
    title,
    skill: (FIRST_CLASS + i) * CLASS + 1,
    closed: i > 0 ? `唤醒${gods[i - 1]?.[0]}后，${title}方会现身` : `${title}尚未现身`,
  })),
  gushen_task: grades.flatMap((grade) =>
    tasks.map(({ aim, funcId, describe, counts }, i) => {
      const count = counts[grade - 1] ?? 0;
      const number = `<span style='color:#ffd592'>${count}</span>`;
      // One reward for each task, picked by the slice below: the level task pays bound ingots, the
      // gates copper, the kills stones. In grade 2 that is 80, 100,000 and 40.
      const reward = [
        [BOUND_INGOT, 40 * grade],
        [COPPER, 50_000 * grade],
        [STRENGTHENING_STONE, 20 * grade],
      ] as const;
      // The id starts again at 1 in every grade, so a task is identified only by grade and id
      // together.
      return {
        grade,
        id: i + 1,
        describe: describe.replace("$", number),
        aim,
        count,
        reward: reward.slice(i, i + 1),
        funcId,
      };
    }),
  ),
  skill: gods.map(([, name, icon, attrs, effect], i) => ({
    id: (FIRST_CLASS + i) * CLASS + 1,
    name,
    icon,
    des: `${effect}。`,
    kind: 1,
    skillType: 1,
    tipAttrs: attrs,
  })),
} satisfies Content;
