/*
 * Builds the rows of a challenge fought wave by wave against a cycle of five bosses, with its
 * weekly tasks, bonuses, rankings and settings. The lists near the top are turned into rows once,
 * when the module loads. Mostly the position in a list becomes the id, step, tier or quality of a
 * row, so moving an entry changes what it is. Rewards come from wavesBring, and the monsters pass
 * through copyMonster before their two tables are filled.
 */
import {
  HALO,
  LAST_WAVE,
  MONTH_CARD,
  P,
  SUPREME,
  WAVES,
  WAVES_MAP,
  WAVES_RANK,
  WAVES_SCENE,
} from "../../src/modules/activityBossCity/places";
import { ACTIVITY_POINTS, cities } from "../../src/modules/bosscity/places";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { copyMonster } from "../copyMonster";
import { activityRows } from "../plan/activities";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * The order inside the pair matters: the sweep list is flattened into a setting's numbers as id,
 * count, id, count. A count may be a fraction, as the 0.5 there.
 */
type Item = readonly [itemId: number, count: number];

/** What the wave challenge brings: for each wave that is swept, for the best of a week, by place and for tasks. */
const wavesBring = {
  sweep: [
    [COPPER, 3000],
    [REFINING_STONE, 0.5],
    [ACTIVITY_POINTS, 1],
  ] as Item[],
  // Only even steps add gems, since half of an odd step is no whole number: step 1 brings 40
  // ingots and 5 stones, step 2 brings 80, 10 and one gem.
  goal: (step: number): Item[] => [
    [BOUND_INGOT, 40 * step],
    [REFINING_STONE, 5 * step],
    ...(step % 2 === 0 ? [[CHOSEN_GEM, step / 2] as const] : []),
  ],
  // Tiers run from 1 for the best to 4, which still brings 1 chest, 60 ingots and 40 points. A
  // fifth tier would come to zero of each, so a longer ranks list needs another formula.
  rank: (tier: number): Item[] => [
    [BURIED_CHEST, 5 - tier],
    [BOUND_INGOT, 300 - 60 * tier],
    [ACTIVITY_POINTS, 200 - 40 * tier],
  ],
  task: (step: number): Item[] => [
    [BOUND_INGOT, 20 * step],
    [ACTIVITY_POINTS, 20 * step],
  ],
} as const;

const ATTACK = 2;
/** Each wave has so much more life than the one before. */
const GROWTH = 1.085;
const lords = [
  ["破城蟒魔", 5467, "城墙挡不住我，你也一样。"],
  ["掘墓鼠魔", 5468, "你的骨头，埋哪儿好？"],
  ["狰面魔将", 5464, "报上名来，再去死。"],
  ["枯灯魔母", 5465, "灯一盏一盏地灭……"],
  ["古城尸魔", 5469, "一千年，才等来一个活的。"],
] as const;

/**
 * The index is one less than the wave and serves as the exponent too: wave 1 has toughness 0.4,
 * wave 11 about 0.9, with the first lord back for the third time.
 */
const monsters = Array.from({ length: LAST_WAVE }, (_, i) => {
  const [name, model, line] = lords[i % lords.length] ?? lords[0];
  const kind = { name, strength: 56 + Math.floor(i / 6), isHard: true, isBoss: true };
  return copyMonster(WAVES_MAP, i + 1, model, { ...kind, toughness: 0.4 * GROWTH ** i, lines: [line] });
});

/** By city: what is done there in the first kind of week, and in the second. */
const tasks = cities.flatMap(({ mapId, funcId }, city) => {
  const place = ["精绝古道", "精绝外城", "精绝内城", "异域空间"][city] ?? "";
  const kill = (need: number) => ({ deed: `cityBoss${mapId}`, need, text: `在${place}击败${need}个首领` });
  const gather = (need: number) => ({ deed: `cityCrystal${mapId}`, need, text: `在${place}采集${need}次水晶` });
  // A city that shares the first one's function gets a third kill task in place of gathering.
  const hasCrystals = funcId !== cities[0]?.funcId;
  const lists = [
    [kill(2), kill(6), ...(hasCrystals ? [gather(2)] : [kill(12)])],
    [kill(3), kill(8), ...(hasCrystals ? [gather(3)] : [kill(15)])],
  ];
  // The third task of the second city in the second kind of week gets id 222. Ids stay apart as
  // long as a list has no more than ten tasks.
  return lists.flatMap((list, type) =>
    list.map((task, i) => ({
      taskId: 100 * (city + 1) + 10 * (type + 1) + i,
      type: type + 1,
      map: mapId,
      ...task,
      attr: [ATTACK, 0.02 * (i + 1)],
      reward: wavesBring.task(i + 1),
    })),
  );
});

const ranks = [
  [[1, 1], 10],
  [[2, 2], 8],
  [[3, 3], 5],
  [[4, 20], 1],
] as const;

/** In each kind of week other skins are special. */
const specials = [
  [32005, 33006, 31004, 34005, 35006, 36006],
  [32004, 33005, 31003, 34004, 35005, 36005],
];
/**
 * The index is the quality. Quality 0 stands outside the rising series: its 0.2 goes with the
 * skins in specials, while the others carry an empty node list.
 */
const fightShares = [0.2, 0.01, 0.02, 0.035, 0.055, 0.08, 0.11, 0.15];
const skinShares = [0, 0.0005, 0.001, 0.002, 0.003, 0.005, 0.007, 0.01];

/** Waves that grow until one is too much. What one owns and does elsewhere makes one stronger here. */
export default {
  action_open: [
    ...activityRows({ [WAVES]: {}, 902021: {}, 902022: {} }).action_open,
    ...opens({ [SUPREME]: { uiName: "btn_zhizuntequan.png" } }).action_open,
  ],
  scene: [{ id: WAVES_MAP, name: "破魔试炼", res: 1022, type: WAVES_SCENE, music: "scene_tomb" }],
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  pomo_task: tasks,
  pomo_fight: specials.flatMap((nodes, type) =>
    fightShares.map((ratio, quality) => ({ type: type + 1, quality, ratio, nodes: quality === 0 ? nodes : [] })),
  ),
  pomo_skin: skinShares.map((share, quality) => ({ quality, attr: [ATTACK, share] })),
  pomo_pay: [
    { map: MONTH_CARD, attr: [ATTACK, 0.1] },
    { map: SUPREME, attr: [ATTACK, 0.15] },
    { map: HALO, attr: [ATTACK, 0.2] },
  ],
  pomo_goal: [5, 10, 20, 30, 40, 60, 80, 100].map((wave, i) => ({ wave, reward: wavesBring.goal(i + 1) })),
  rank_type: [{ id: WAVES_RANK, name: "破魔试炼", ruleId: 20932 }],
  rank_email: ranks.map(([rankRange, rankCondition], i) => ({
    rankType: WAVES_RANK,
    rankRange,
    rankCondition,
    rewards: wavesBring.rank(i + 1),
  })),
  blend: [
    { id: P.sweepRewards, note: "破魔试炼：每波扫荡奖励", numbers: wavesBring.sweep.flat() },
    { id: P.sweeps, note: "破魔试炼：每日扫荡次数", numbers: [2] },
    { id: P.jumpsAhead, note: "破魔试炼：超过本周最高后的跳波", numbers: [8000, 1] },
    { id: P.jumps, note: "破魔试炼：未达本周最高时的跳波", numbers: [8000, 3, 15_000, 1] },
  ],
  rule_help: [
    {
      id: 20932,
      title: "破魔试炼",
      text: [
        "每波限时60秒，击败首领即可进入下一波，倒下或超时则试炼结束。",
        "迅速击败首领可跳过数波。起始波数为上周最高波数的七成。",
        "上阵外观、拥有外观、特权与古城任务都会提升试炼中的伤害。",
        "每日可按本周最高波数扫荡2次。每日5点按当日最高波数发放排行奖励，每周一5点重置。",
      ]
        .map((line, i) => `${i + 1}. ${line}`)
        .join("<br/>"),
    },
  ],
} satisfies Content;
