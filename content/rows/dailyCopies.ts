/*
 * Joins the maps described here with the daily copies of the game module and turns the result into
 * scenes, monsters, rewards, help texts and error messages. The join runs once, as the module
 * loads, and every per-map table is then derived from it. Difficulties and player levels are
 * parallel lists: the place in them, plus one, is the difficulty number that both the monsters and
 * the rewards use. Entries without a rule or a description are left out of the tables that need
 * one.
 */
import { dailyCopies } from "../../src/modules/dailyDungeon/dailyCopies";
import { copyMonster } from "../copyMonster";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * Paid beside the material of each copy: 20,000 at the first difficulty, 100,000 at the fifth. The
 * material itself grows from 15 to 75 in steps of 15.
 */
const COPPER = 90330001;
/** The first of the materials that ranks of appearances eat. */
const MATERIAL = 11_140_001;

/** What the spirit pet is fed with. */
const SPIRIT_FRUIT = 17_630_001;

/** What the ranks of the spirit companion eat. */
const SPIRIT_JADE = 16_740_001;

/**
 * Must stay as long as the list of levels below. A name without a level would still get a reward
 * row in shilian, but no monsters would be made for it. The last difficulty has no next level and
 * gets 0 there.
 */
const difficulties = ["普通", "困难", "噩梦", "地狱", "炼狱"];
/** The level of players for whom each difficulty is made. */
const levels = [26, 36, 46, 56, 66];

/** One for each map: where it lies, who is met there, what it brings, and what is said of it. */
const copies = [
  {
    mapId: 2071,
    res: 1016,
    music: "scene_valley",
    guards: ["踏云幼兽", 5201],
    lord: ["踏云兽王", 5202, "吼——想骑本王？先赢了再说！"],
    brings: MATERIAL,
    story: "踏云兽群在古陵外的草原上奔行，来得又快又多。击败兽王，可得御兽草。",
    trick: "兽群奔袭极快，小心被围。",
  },
  {
    mapId: 2081,
    res: 1015,
    music: "scene_valley",
    guards: ["竹间幼灵", 5209],
    lord: ["青竹山君", 5210, "谁敢动我的孩子！"],
    brings: SPIRIT_FRUIT,
    story: "青竹山君带着一群幼灵守着朱灵果林，平日温和，护起崽来却六亲不认。击败山君，可得朱灵果。",
    trick: "每倒下一只幼灵，山君便更怒一分；先打山君更省力。",
  },
  {
    mapId: 2301,
    res: 1017,
    music: "scene_tomb",
    guards: ["护阵铜傀", 3007],
    lord: ["铸剑将军", 3102, "剑阵不破，我身不死！"],
    brings: MATERIAL + 1,
    story: "铸剑将军守着最后一炉神铁，剑阵护体，刀枪不入。先破阵，再取将。",
    trick: "护阵铜傀尚存时，铸剑将军几乎不受伤害。",
  },
  {
    mapId: 2311,
    res: 1018,
    music: "scene_highland",
    guards: ["飞羽盗", 3003],
    lord: ["飞羽盗魁", 5203, "追得上我，羽毛便归你！"],
    brings: MATERIAL + 3,
    story: "飞羽盗劫走了神鸟褪下的灵羽，见人就跑。追上他们，把灵羽夺回来。",
    trick: "飞羽盗只逃不战；盗魁受伤过半才会回身拼命。",
  },
  {
    mapId: 2321,
    res: 1010,
    music: "scene_tomb",
    guards: ["画皮", 5204],
    lord: ["画皮绣娘", 5205, "哪一个，才是我呢？"],
    brings: MATERIAL + 2,
    story: "锦坊夜半仍有灯影，绣娘以画皮为衣，越打越多。击败真身，可得云锦丝。",
    trick: "绣娘每失三成血，便留下两张画皮。",
  },
  {
    mapId: 2331,
    res: 1019,
    music: "scene_tomb",
    guards: ["守瞳虫", 3005],
    lord: ["千瞳虫母", 5206, "你看见我了吗？"],
    brings: MATERIAL + 4,
    story: "千瞳虫母隐于幽瞳洞中，瞬息来去。盯紧它的影子，可得明瞳砂。",
    trick: "虫母每失四分之一血，便瞬移他处。",
  },
  {
    mapId: 2341,
    res: 1021,
    music: "scene_valley",
    guards: ["血纹图腾", 5207],
    lord: ["图腾狮王", 5208, "图腾在，我就在！"],
    brings: MATERIAL + 5,
    story: "地脉中立着上古图腾，血纹不灭，狮王愈狂。毁去图腾，可得刺青墨。",
    trick: "每根图腾令狮王伤害提高三成。",
  },
  {
    mapId: 2421,
    res: 1023,
    music: "scene_tomb",
    guards: ["无主残灵", 5211],
    // No page tells of this copy: its lord says himself how he is to be met.
    lord: ["守玉灵王", 5212, "残灵未散，休想近我！"],
    brings: SPIRIT_JADE,
    story: "",
    trick: "",
  },
] as const;

/**
 * Each reward name becomes a column of the shilian rows, so two copies sharing one would leave
 * only the later copy's reward in it.
 */
const own = copies.map((copy) => {
  const daily = dailyCopies.get(copy.mapId);
  // A map that the game module doesn't know, or knows without a material, stops the loading of the
  // content here rather than giving half-filled rows.
  if (!daily?.material) throw new Error(`there is no daily copy ${copy.mapId}`);
  // A copy without a description gets 0, which the blend rows below filter out, so its story is
  // not used.
  const { name, reward, description = 0 } = daily.material;
  // Later spreads win: fields written in this file replace those of the same name in the daily
  // copy, and the name, reward and description of the material replace both.
  return { ...daily, ...copy, name, reward, description };
});

/** Two copies can ask the same for their sweeps. */
const hasOwnFees = ({ fees }: (typeof own)[number], at: number): boolean =>
  own.findIndex((other) => other.fees === fees) === at;

/**
 * Makes a guard and a lord for each map at each of the five levels, so eight maps give 80 results.
 * Only the lord is marked as a boss and has a line to say, and his toughness is 0.5 against the
 * guard's 0.25.
 */
const monsters = own.flatMap(({ mapId, guards: [guard, guardModel], lord: [lord, lordModel, line] }) =>
  levels.flatMap((strength, i) => [
    copyMonster(mapId, i + 1, guardModel, { name: guard, strength, isHard: true, toughness: 0.25 }),
    copyMonster(mapId, i + 1, lordModel, {
      name: lord,
      strength,
      isHard: true,
      isBoss: true,
      toughness: 0.5,
      lines: [line],
    }),
  ]),
);

/** Copies that bring what one system eats, a few times a day. */
export default {
  ...opens({
    341: {},
    63: { isSub: 1 },
    25: { isSub: 1 },
    24: { isSub: 1 },
    219: { isSub: 1 },
    220: { isSub: 1 },
    221: { isSub: 1 },
    20350: { isSub: 1 },
    20340: { isSub: 1 },
    223: { isSub: 1 },
  }),
  scene: own.map(({ mapId, res, music, sceneType, name }) => ({ id: mapId, name, res, music, type: sceneType })),
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  shilian: difficulties.map((_, i) => ({
    difficulty: i + 1,
    nextLevel: levels[i + 1] ?? 0,
    ...Object.fromEntries(
      own.map(({ brings, reward }) => [
        reward,
        [
          [brings, 15 + 15 * i],
          [COPPER, 20_000 * (i + 1)],
        ],
      ]),
    ),
  })),
  rule_help: own
    .filter(({ rule }) => rule)
    .map(({ rule = 0, name, trick }) => ({
      id: rule,
      title: name,
      text: `1. 每日可挑战1次，通关后可扫荡2次。<br/>2. 通关越快，星级越高，奖励越丰厚。<br/>3. 三星通关且等级足够，即可开启下一难度。<br/>4. ${trick}`,
    })),
  erorr_code: [
    { code: 11045, text: "该难度尚未开启" },
    { code: 11046, text: "今日次数已用完" },
  ],
  blend: [
    ...own.filter(hasOwnFees).map(({ fees = 0, name }) => ({
      id: fees,
      note: `${name}扫荡价格（首次挑战也扫荡时取第二个数）`,
      numbers: [10, 10, 20, 30],
    })),
    ...own
      .filter(({ description }) => description > 0)
      .map(({ description, name, story }) => ({ id: description, note: `${name}说明`, texts: [story] })),
    { id: 10333, note: "日常副本的难度", texts: difficulties },
  ],
} satisfies Content;
