/*
 * Builds the rows of four climbable copies: scenes, monsters, rewards and the power they ask for.
 * Each ladder has one strength function of its level, and that function feeds both the monsters
 * and the recommended power, so changing a curve moves the two together. The default export counts
 * through the levels from 1, calls the reward formulas and finds milestone levels by remainders.
 * The monsters are made beforehand as one list, which the export then splits into its two monster
 * tables.
 */
import { PARTNER_TRIAL, RUNE_TOWER, TEN_DEMONS, TOWER } from "../../src/modules/bigTower/ladderMaps";
import { SHOWN } from "../../src/modules/lilian/trials";
import { BOUND_INGOT, COPPER, EXPERIENCE } from "../../src/modules/player/currencies";
import { copyMonster, copyMonsterId } from "../copyMonster";
import {
  BLOOD_TICKET,
  BURIED_CHEST,
  CHOSEN_GEM,
  ESSENCE_TICKET,
  GOLD_TICKET,
  REFINING_STONE,
  RUNE,
  SCROLL_OF_WISDOM,
  STRENGTHENING_STONE,
} from "../plan/economy";
import { opens } from "../plan/opens";
import { RUNE_SHARD, runes } from "../plan/runes";
import { powerAt } from "../plan/strength";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What each floor of a ladder brings, and what waits on some of them. */
const towerBrings = {
  // Copper and stones grow in steps, experience faster: floor 1 gives 2,500 copper, 3 stones and
  // 110 experience, floor 100 gives 52,000, 23 and 39,911. The power 1.8 yields fractions, hence
  // the rounding.
  floor: (floor: number): Item[] => [
    [COPPER, 2000 + 500 * floor],
    [STRENGTHENING_STONE, 3 + Math.floor(floor / 5)],
    [EXPERIENCE, Math.round(100 + 10 * floor ** 1.8)],
  ],
  // Called for floors ending in 5, so floor / 5 is odd, yet the remainder by 3 still reaches each
  // ticket: floor 5 brings essence, 15 gold, 25 blood, then round again.
  fifth: (floor: number): Item[] => [[[GOLD_TICKET, ESSENCE_TICKET, BLOOD_TICKET][(floor / 5) % 3] ?? GOLD_TICKET, 1]],
  // Gems and chests alternate: floor 10 brings 1 gem, 20 brings 1 chest, 30 brings 2 gems, 100
  // brings 5 chests. The rewardTitle in the export repeats the floor % 20 test, so change both
  // together.
  tenth: (floor: number): Item[] => [[floor % 20 === 0 ? BURIED_CHEST : CHOSEN_GEM, Math.ceil(floor / 20)]],
} as const;

const partnerTrialBrings = {
  level: (level: number): Item[] => [
    [BOUND_INGOT, 5 + level],
    [COPPER, 3000 + 500 * level],
  ],
  // Takes the number of the group, not the level. The export calls it at a group's last level:
  // level 30 gives group 3, thus 600 ingots, 30 stones and 3 gems.
  group: (group: number): Item[] => [
    [BOUND_INGOT, 200 * group],
    [REFINING_STONE, 10 * group],
    [CHOSEN_GEM, group],
  ],
} as const;

const demonsBring = {
  stage: (stage: number): Item[] => [
    [COPPER, 100_000 * stage],
    [REFINING_STONE, 2 + stage],
  ],
  award: (stage: number): Item[] => [
    [BOUND_INGOT, 100 * stage],
    [BURIED_CHEST, stage],
  ],
} as const;

/**
 * The order of the dial's prizes is data too: the export numbers them 1 to 8 by place, so moving
 * one changes its id.
 */
export const runeTowerBrings = {
  floor: (floor: number): Item[] => [
    [SCROLL_OF_WISDOM, 2 + Math.floor(floor / 6)],
    [COPPER, 3000 + 600 * floor],
    [RUNE_SHARD, 1 + Math.floor(floor / 5)],
  ],
  /** The daily award of who has come to this floor. */
  day: (floor: number): Item[] => [
    [BOUND_INGOT, 20 + floor],
    [SCROLL_OF_WISDOM, 2 + Math.floor(floor / 10)],
  ],
  /** The eight prizes of a round of the dial, clockwise. */
  dial: (round: number): Item[] => [
    [RUNE, 1],
    [COPPER, 50_000 * round],
    [SCROLL_OF_WISDOM, 10 * round],
    [BOUND_INGOT, 100 * round],
    [RUNE_SHARD, 5 * round],
    [STRENGTHENING_STONE, 30 * round],
    [REFINING_STONE, 5 * round],
    [CHOSEN_GEM, round],
  ],
} as const;

/**
 * Groups lean on the five companions and stages on the ten demon names; a sixth group would meet
 * the first companion again, and an eleventh stage would bring no further demon.
 */
const [TOWER_FLOORS, RUNE_FLOORS, GROUPS, GROUP_SIZE, STAGES] = [100, 60, 5, 10, 10];

/**
 * Starts at 1 and includes the bound, so the values serve directly as floors, levels and stages.
 */
const count = (to: number): number[] => Array.from({ length: to }, (_, i) => i + 1);

/** The runes that a floor unlocks, one of each with them; later floors bring more of the same. */
function runesAt(floor: number): (readonly [itemId: number, count: number])[] {
  const unlocked = runes.filter(({ layer }) => layer === floor);
  // The default applies when no rune belongs to the floor, and picks one by remainder. If the list
  // of runes is empty, the remainder is NaN, nothing is found and the next line returns no reward.
  const [first = runes[floor % runes.length]] = unlocked;
  if (!first) return [];
  const given = unlocked.length > 0 ? unlocked : [first];
  // Unlocked runes with ids 10 and 20 give 10, 11 and 21: the first as it is, then id + 1 of both.
  // A floor that unlocks none gives just id + 1 of the picked rune.
  return [...(unlocked.length > 0 ? [[first.id, 1] as const] : []), ...given.map(({ id }) => [id + 1, 1] as const)];
}

/** The level of players for whom a floor is made, and the power that they have. */
const towerStrength = (floor: number): number => Math.round(13 + 0.7 * floor);
const runeStrength = (floor: number): number => 28 + Math.round(0.8 * floor);
const partnerStrength = (level: number): number => 19 + level;
/**
 * Shared by all demons of a stage: 68 at stage 1, 86 at stage 10.
 */
const demonStrength = (stage: number): number => 66 + 2 * stage;
const CRUSHES = 1.5;
const demands = (strength: number) => ({
  recommended: powerAt(strength),
  crushAt: Math.round(powerAt(strength) * CRUSHES),
});

/** Who once walked with heroes, and tests everybody who asks for his company. */
const companions = [
  ["剑客·沈孤鸿", 5311, "拔剑吧，让我看看你的斤两。"],
  ["机关师·墨九娘", 5312, "别眨眼，机关可不等人。"],
  ["御兽者·石敢当", 5313, "俺的兄弟们，也想会会你！"],
  ["灯侍·叶照魂", 5314, "灯在人在。你，能吹灭它吗？"],
  ["将军·霍青戈", 5315, "想与我并肩，先从我枪下站起来。"],
] as const;

/**
 * Order counts: stage 3 takes the first three names.
 */
const demons = ["贪", "嗔", "痴", "慢", "疑", "妒", "惧", "欲", "怨", "妄"].map((name) => `${name}魔`);
const DEMON_MODELS = [5331, 5332, 5333];

const isHard = true;
/**
 * Demons are keyed by stage * 20 + place: stage 2 holds 40 and 41, stage 10 holds 200 to 209, so
 * stages never overlap with ten demons at most. The toughness of each falls as their number grows,
 * from 0.4 for a single one to 0.1 for each of ten, which keeps the sum between 0.4 and 1.
 */
const monsters = [
  ...count(TOWER_FLOORS).flatMap((floor) => {
    const strength = towerStrength(floor);
    const lines = [`此处第${floor}层，来者止步！`, "塔不倒，吾不退。"];
    return [
      copyMonster(TOWER, floor, 5301, { name: "镇塔天狮", strength, isHard, isBoss: true, lines }),
      copyMonster(TOWER, floor, 5302, { name: "苏醒的石像", strength, isHard, toughness: 0.7, speed: 90 }),
    ];
  }),
  ...count(RUNE_FLOORS).flatMap((floor) => {
    const strength = runeStrength(floor);
    return [
      copyMonster(RUNE_TOWER, floor, 5303, {
        name: "镇塔符灵",
        strength,
        isHard,
        isBoss: true,
        toughness: 0.2,
        lines: ["打碎我？我便成双。"],
      }),
      copyMonster(RUNE_TOWER, floor, 5304, { name: "碎符之灵", strength, isHard, toughness: 1 }),
    ];
  }),
  ...count(GROUPS * GROUP_SIZE).map((level) => {
    // Level 10 still belongs to the first companion and level 11 to the second.
    const [name, model, line] = companions[Math.ceil(level / GROUP_SIZE) - 1] ?? companions[0];
    const strength = partnerStrength(level);
    return copyMonster(PARTNER_TRIAL, level, model, { name, strength, isHard, isBoss: true, lines: [line] });
  }),
  ...count(STAGES).flatMap((stage) =>
    demons.slice(0, stage).map((name, i) =>
      copyMonster(TEN_DEMONS, stage * 20 + i, DEMON_MODELS[i % DEMON_MODELS.length] ?? 5331, {
        name,
        strength: demonStrength(stage),
        isHard,
        isBoss: true,
        toughness: 1.2 / (stage + 2),
        lines: [`${name}在此，你心中可有我？`],
      }),
    ),
  ),
];

const scene = (id: number, name: string, res: number, type: number, music = "scene_tomb") => ({
  id,
  name,
  res,
  type,
  music,
});

/** Copies that are climbed: each level is passed once, and leads to the next. */
export default {
  ...opens({ 59: {}, 21: {}, 20220: {}, 901152: {} }),
  scene: [
    scene(TOWER, "通天塔", 1012, 2, "scene_highland"),
    scene(RUNE_TOWER, "灵宝塔", 1013, 13),
    scene(PARTNER_TRIAL, "伙伴试炼", 1014, 34, "scene_valley"),
    scene(TEN_DEMONS, "十魔试炼", 1022, 36),
  ],
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  exterior: companions.map(([, model]) => ({ id: SHOWN + model, path: `still/${model}` })),
  scene_copy_dahuang: count(TOWER_FLOORS).map((floor) => ({
    mapId: TOWER,
    level: floor,
    rewards: towerBrings.floor(floor),
    floorReward: floor % 10 === 5 ? towerBrings.fifth(floor) : [],
    bigReward: floor % 10 === 0 ? towerBrings.tenth(floor) : [],
    rewardTitle: floor % 10 === 5 ? "lingpai" : floor % 20 === 0 ? "peizang" : "baoshi",
    ...demands(towerStrength(floor)),
  })),
  scene_copy_rune: count(RUNE_FLOORS).map((floor) => ({
    level: floor,
    rewards: runeTowerBrings.floor(floor),
    bigReward: floor % 10 === 0 ? runesAt(floor) : [],
    ...demands(runeStrength(floor)),
  })),
  scene_copy_partner_boss: count(GROUPS * GROUP_SIZE).map((level) => ({
    areaId: 1,
    level,
    group: Math.ceil(level / GROUP_SIZE),
    mapId: PARTNER_TRIAL,
    monsterId: copyMonsterId(PARTNER_TRIAL, level, true),
    recommendFighting: powerAt(partnerStrength(level)),
    rewards: partnerTrialBrings.level(level),
    bigAward: level % GROUP_SIZE === 0 ? partnerTrialBrings.group(level / GROUP_SIZE) : [],
  })),
  scene_copy_ten_demon: [0, 1].flatMap((edition) =>
    count(STAGES).map((stage) => ({
      level: stage,
      edition,
      passLevel: stage,
      recommended: powerAt(demonStrength(stage)),
      rewards: demonsBring.stage(stage),
      award: demonsBring.award(stage),
    })),
  ),
  rune_dial: [1, 2, 3].flatMap((round) =>
    runeTowerBrings.dial(round).map((prize, i) => ({ round, id: i + 1, prize: [prize] })),
  ),
  rule_help: [
    {
      id: 901152,
      title: "十魔试炼",
      text: "1. 第几关，便有几位心魔先后现身。<br/>2. 场上每多一位心魔，其余心魔便更凶猛，务必逐个击破。<br/>3. 每通过一关，可领取一份试炼大奖。",
    },
    {
      id: 20082,
      title: "灵宝塔",
      text: "1. 击碎符灵，碎片会化作更多符灵，全部击败方可登上下一层。<br/>2. 每十层有一份大奖，登得越高，每日奖励越丰厚。<br/>3. 每登五层，可转动一次灵宝转盘；已得的奖励不会重复。",
    },
  ],
  erorr_code: [{ code: 11047, text: "请先通关前一层" }],
  blend: [
    { id: 33002, note: "战力达到推荐值的多少倍时，通天塔亮红点", numbers: [1] },
    { id: 33003, note: "战力达到推荐值的多少倍时，灵宝塔亮红点", numbers: [1] },
    { id: 35001, note: "通天塔与伙伴试炼结算停留（毫秒）", numbers: [8000] },
    { id: 35002, note: "灵宝塔结算停留（毫秒）", numbers: [8000] },
  ],
} satisfies Content;
