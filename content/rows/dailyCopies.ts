import { copyMonster } from "../copyMonster";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const COPPER = 90330001;
const STRENGTHENING_STONE = 10120001;

const difficulties = ["普通", "困难", "噩梦", "地狱", "炼狱"];
/** The level of players for whom each difficulty is made. */
const levels = [26, 36, 46, 56, 66];

/** One for each map: who is met there, and what is said of it. */
const copies = [
  {
    mapId: 2071,
    type: 7,
    funcId: 25,
    name: "座驾副本",
    guards: ["荒原墓蛇", 3002],
    lord: ["踏云兽王", 3008, "吼——想骑本王？先赢了再说！"],
    fees: 10314,
    description: 10316,
    story: "踏云兽群盘踞的荒原陵墓。击败兽王，可得座驾培养所需的材料。",
    rule: 20010,
  },
] as const;

const monsters = copies.flatMap(({ mapId, guards: [guard, guardModel], lord: [lord, lordModel, line] }) =>
  levels.flatMap((strength, i) => [
    copyMonster(mapId, i + 1, guardModel, { name: guard, strength }),
    copyMonster(mapId, i + 1, lordModel, {
      name: lord,
      strength: strength + 4,
      isBoss: true,
      scale: 1.8,
      lines: [line],
    }),
  ]),
);

/** Copies that bring what one system eats, a few times a day. */
export default {
  ...opens({
    341: { place: 1, uiName: "btn_fuben.png" },
    63: { isSub: 1 },
    25: { isSub: 1 },
  }),
  scene: copies.map(({ mapId, type, name }) => ({ id: mapId, name, res: 1002, music: "scene_tomb", type })),
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  shilian: difficulties.map((_, i) => ({
    difficulty: i + 1,
    nextLevel: levels[i + 1] ?? 0,
    mount: [
      [STRENGTHENING_STONE, 20 + 15 * i],
      [COPPER, 20_000 * (i + 1)],
    ],
  })),
  rule_help: copies.map(({ rule, name }) => ({
    id: rule,
    title: name,
    text: "1. 每日可挑战1次，通关后可扫荡2次。<br/>2. 通关越快，星级越高，奖励越丰厚。<br/>3. 三星通关且等级足够，即可开启下一难度。",
  })),
  erorr_code: [
    { code: 11045, text: "该难度尚未开启" },
    { code: 11046, text: "今日次数已用完" },
  ],
  blend: [
    ...copies.map(({ fees, name }) => ({ id: fees, note: `${name}扫荡价格（从第三个数起）`, numbers: [0, 0, 20, 30] })),
    ...copies.map(({ description, name, story }) => ({ id: description, note: `${name}说明`, texts: [story] })),
    { id: 10333, note: "日常副本的难度", texts: difficulties },
  ],
} satisfies Content;
