/*
 * Defines two contests for couples: sparring, with twenty levels of rivals, and trials, with three
 * bosses of eight levels each. The bosses are made first, and the scene rows then find them again
 * by computing the same ids from map and level. Rewards come from small functions of level, step
 * or tier, which count from 1, so the zero-based indexes are raised by one in the calls. Trial
 * rewards depend on the level and on the share of life taken, and are the same for the three
 * bosses.
 */
import { COUPLE_RANKS, SPARRING_MAP, TRIAL_MAP } from "../../src/modules/marriage/contest/maps";
import { CHARM, DEW, KNOT, PETAL, SPARRING_TICKET } from "../../src/modules/marriage/items";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What is left of a boss of a couple's trial when the share of its life is taken; the tier counts these shares. */
const coupleTrialBrings = (level: number, tier: number): Item[] => [
  [DEW, (4 + 2 * level) * tier],
  [KNOT, (1 + level) * tier],
];

/** What couples win together: in a fight with others, from the boxes along their wins, as the best of a week. */
export const sparringBrings = {
  fight: [
    [KNOT, 3],
    [COPPER, 20_000],
  ] as Item[],
  // The eight boxes go from step 1 at the first win to step 8 at 50 wins, which brings 16 petals,
  // 80 dew and 320 bound ingots.
  box: (step: number): Item[] => [
    [PETAL, 2 * step],
    [DEW, 10 * step],
    [BOUND_INGOT, 40 * step],
  ],
  // Tiers 1 to 4 bring 4, 3, 2 and 1 charms with 80, 60, 40 and 20 knots. The charms never fall
  // below 1, but a fifth tier would give 0 knots and a sixth a negative number.
  rank: (tier: number): Item[] => [
    [CHARM, Math.max(1, 5 - tier)],
    [KNOT, 100 - 20 * tier],
  ],
} as const;

/**
 * Both the function that is opened and the place the sparring ticket leads to.
 */
const SPARRING = 901752;
/**
 * Room for the levels of one trial boss in the monster ids: the three bosses use 11 to 18, 21 to
 * 28 and 31 to 38. With more than ten levels, one boss would run into the numbers of the next. The
 * rows of scene_marriage_trait repeat this sum and have to match it.
 */
const PER_KIND = 10;

const rivals = ["守桥石将", "醉酒酆都判", "双刀夜叉", "红衣鬼伶", "镇陵天官"] as const;
/**
 * Models go with the rivals by position, so both lists must keep the same order and length.
 */
const RIVAL_MODELS = [5408, 5405, 5409, 5402, 5406];
const rivalLevels = Array.from({ length: 20 }, (_, i) => i + 1);

/**
 * Name, model and the line spoken. The place in the list, counted from 1, becomes the type of the
 * trial and also raises its strength a little.
 */
const trials = [
  ["孽镜台主", 5405, "镜中人，可还是枕边人？"],
  ["忘川摆渡", 5409, "过河之前，先忘了彼此。"],
  ["断缘麒麟", 5406, "红线？我咬得断。"],
] as const;
/**
 * Each level makes four reward rows, one per share of life. At level 3 the last share brings 40
 * dew and 16 knots, four times what the first does.
 */
const trialLevels = [1, 2, 3, 4, 5, 6, 7, 8] as const;
/** Shares of a boss's life in percent, and what each is worth. */
const SHARES = [
  [0, 25],
  [25, 50],
  [50, 75],
  [75, 100],
] as const;

/**
 * Each entry holds monster and monster_res rows, which the default export spreads into two tables.
 * Trial strength runs from 52 for the first boss at level 1 to 100 for the third at level 8.
 */
const bosses = [
  ...rivalLevels.map((level) => {
    // Five rivals serve twenty levels by turns: level 6 brings back the first, and level 7 the
    // second.
    const place = (level - 1) % rivals.length;
    // Strength grows by 3 a level, from 41 to 98, so a rival who returns five levels later is
    // stronger by 15.
    const kind = { name: rivals[place] ?? rivals[0], strength: 38 + 3 * level, isBoss: true, toughness: 0.8 };
    // The level is the key of the monster here, and scene_marriage_sparring asks copyMonsterId for
    // the same map and level; a change on one side alone would leave the scene pointing at another
    // monster.
    return copyMonster(SPARRING_MAP, level, RIVAL_MODELS[place] ?? 5406, { ...kind, lines: ["一对璧人？来得正好！"] });
  }),
  ...trials.flatMap(([name, model, line], kind) =>
    trialLevels.map((level) =>
      copyMonster(TRIAL_MAP, (kind + 1) * PER_KIND + level, model, {
        name,
        strength: 46 + 6 * level + 3 * kind,
        isBoss: true,
        toughness: 3,
        lines: [line],
      }),
    ),
  ),
];

/** What couples fight for: the friendly fights with others, and the bosses that try their bond. */
export default {
  ...opens({ [SPARRING]: {}, 901753: {} }),
  ...materials([
    {
      id: SPARRING_TICKET,
      name: "切磋令",
      icon: "token",
      desc: "一令一轮，三盏命灯燃尽方休。",
      leadsTo: SPARRING,
    },
  ]),
  scene: [
    { id: SPARRING_MAP, name: "情缘切磋", res: 1008, type: 38, music: "scene_tomb" },
    { id: TRIAL_MAP, name: "情缘试炼", res: 1007, type: 90, music: "scene_tomb" },
  ],
  monster: bosses.flatMap(({ monster }) => monster),
  monster_res: bosses.flatMap((rows) => rows.monster_res),
  scene_marriage_sparring: rivalLevels.map((level) => ({ level, occ: copyMonsterId(SPARRING_MAP, level, true) })),
  scene_marriage_sparring_award: [1, 3, 6, 10, 16, 24, 36, 50].map((winNum, i) => ({
    Id: i + 1,
    winNum,
    award: sparringBrings.box(i + 1),
  })),
  scene_marriage_trait: trials.flatMap((_, kind) =>
    trialLevels.map((level) => ({
      type: kind + 1,
      level,
      occ: copyMonsterId(TRIAL_MAP, (kind + 1) * PER_KIND + level, true),
    })),
  ),
  scene_marriage_trait_award: trialLevels.flatMap((level) =>
    SHARES.map((dropHpRange, tier) => ({ level, dropHpRange, award: coupleTrialBrings(level, tier + 1) })),
  ),
  rank_email: [
    [1, 1],
    [2, 3],
    [4, 10],
    [11, 100],
  ].map((rankRange, tier) => ({ rankType: COUPLE_RANKS, rankRange, rewards: sparringBrings.rank(tier + 1) })),
  blend: [
    { id: 88004, note: "情缘切磋：门票", numbers: [SPARRING_TICKET] },
    { id: 90022, note: "情缘切磋：胜场积分", numbers: [20] },
    { id: 90023, note: "情缘切磋：败场积分", numbers: [5] },
  ],
  rank_type: [{ id: COUPLE_RANKS, name: "情缘切磋" }],
  broadcast: [
    { broadcastId: 539, chat: "良辰美景，你我同领今日喜礼！", channel: [6], byPlayers: 1 },
    { broadcastId: 540, chat: "今日份的喜礼已到，愿岁岁常相见！", channel: [6], byPlayers: 1 },
    { broadcastId: 541, chat: "执子之手，喜礼共享！", channel: [6], byPlayers: 1 },
    {
      broadcastId: 555,
      chat: "我在三生树下系了红绸，静候有缘人！",
      link: ["前去看看", 400],
      channel: [7],
      byPlayers: 1,
    },
  ],
  erorr_code: [
    { code: 17111, text: "本轮命灯已尽，请先开启新的一轮" },
    { code: 17112, text: "本轮切磋尚未结束" },
    { code: 17113, text: "请先离开当前副本" },
    { code: 17114, text: "今日试炼次数已用完" },
    { code: 17115, text: "尚无战绩，无法扫荡" },
    { code: 17116, text: "切磋令不足" },
  ],
  rule_help: [
    {
      id: 901752,
      title: "情缘切磋",
      text: "1. 消耗一枚切磋令开启一轮切磋，携手伴侣迎战其他情侣或守关之敌。<br/>2. 每轮有三盏命灯，落败一场熄灭一盏，全部熄灭则本轮结束。<br/>3. 累计胜场可开启宝箱；胜负皆得情缘积分，每周一凌晨5点按排名发奖并重置。",
    },
    {
      id: 901753,
      title: "情缘试炼",
      text: "1. 三位试炼之主各守一重关，每位每日可挑战或扫荡一次。<br/>2. 削去首领的生命越多，奖励越丰厚；将其击败即可进入下一重。<br/>3. 扫荡按当前最佳战绩发放奖励。",
    },
  ],
} satisfies Content;
