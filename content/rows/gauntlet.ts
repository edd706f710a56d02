/*
 * Builds the rows for a gauntlet with jewels raised by jade, the dragon souls that go with it and
 * the offers that sell it. Short lists at the top are the source, and the rows get their ids from
 * positions in them, so reordering a list renumbers what it yields. The souls feed three tables:
 * their passive skills are made first, then the dragon rows look up the skill ids by the same
 * index, and the looks share the show number.
 */
import { passiveSkills } from "../passiveSkills";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const GAUNTLET = 241;
const JADE = 11050102;
const [BOUND_INGOT, INGOT, COPPER] = [90240001, 90140001, 90330001];
const [REFINING_STONE, PILL] = [10240001, 13240001];
const HIGHEST = 10;
const [ATTACK, LIFE, DEFENCE, PIERCE, CRIT, TOUGH] = [1, 2, 3, 4, 7, 8];
/** What a level of each jewel gives. */
const gains = [
  [ATTACK, 90],
  [LIFE, 1100],
  [DEFENCE, 50],
  [PIERCE, 45],
  [CRIT, 30],
  [TOUGH, 30],
] as const;
const packs = ["赤炎戒", "沧海戒", "厚土戒", "锐金戒", "青木戒", "玄冥戒"] as const;
/**
 * The packs run from here in list order, as product indexes 11 to 16 and as blend ids 51011 to
 * 51016, so the fourth pack is 14 in one table and 51014 in the other.
 */
const FIRST_PACK = 11;

const souls = [
  ["幽潭龙魂", 2, 42001, "潜龙在渊", [[ATTACK, 300, "攻击"]]],
  [
    "赤霄龙魂",
    5,
    42002,
    "赤龙焚天",
    [
      [ATTACK, 700, "攻击"],
      [PIERCE, 260, "破防"],
    ],
  ],
  [
    "玄金龙魂",
    10,
    42003,
    "应龙镇世",
    [
      [ATTACK, 1500, "攻击"],
      [LIFE, 18_000, "生命"],
    ],
  ],
] as const;
/**
 * One skill for each soul, in the order of the souls: gauntlet_dragon reads skills[i] and falls
 * back to 0 where there is none.
 */
const skills = passiveSkills(
  GAUNTLET,
  1721,
  [0, 0],
  souls.map(([, , , name, attrs], i) => [name, `longhun${i + 1}`, attrs]),
).skill;

/** What comes with the gauntlet, and with a pack of jewels: the dialogs show the same. */
const WITH_GAUNTLET = [
  [JADE, 30],
  [BOUND_INGOT, 680],
  [COPPER, 1_000_000],
  [REFINING_STONE, 50],
  [PILL, 1],
  [10120001, 200],
] as const;
const WITH_PACK = [
  [JADE, 60],
  [BOUND_INGOT, 300],
  [COPPER, 500_000],
  [REFINING_STONE, 20],
] as const;

/**
 * The first bonus is ten ingots for each unit of price, so 68 brings 680. The index goes into the
 * product id as well and has to stay unique.
 */
const product = (index: number, name: string, price: number, rewards: readonly (readonly [number, number])[]) => ({
  index,
  name,
  productId: `gauntlet_${index}`,
  productName: name,
  price,
  rewards,
  firstBonus: [[INGOT, price * 10] as const],
});

/**
 * A jewel's row id is its place times 1000 plus the level: the second jewel at level 3 is 2003,
 * gives 3300 life and costs 15 jade.
 */
export default {
  ...opens({ [GAUNTLET]: {} }),
  ...materials([
    {
      id: JADE,
      name: "神戒玉髓",
      icon: "jade",
      desc: "自古玺中渗出的玉髓，可放置并升级神戒。",
      leadsTo: GAUNTLET,
      ware: null,
      getWays: [500],
    },
  ]),
  skill: skills,
  gauntlet: gains.flatMap(([attrId, value], i) =>
    Array.from({ length: HIGHEST }, (_, before) => ({
      id: (i + 1) * 1000 + before + 1,
      attrs: [[attrId, value * (before + 1)] as const],
      cost: [[JADE, 5 + 5 * before] as const],
      effect: "jewelShine",
    })),
  ),
  gauntlet_dragon: souls.map(([name, level, show], i) => ({
    id: i + 1,
    name,
    level,
    show,
    skillID: skills[i]?.id ?? 0,
  })),
  exterior: souls.map(([name, , show]) => ({ id: show, name, path: `dragon/${show}` })),
  recharge: [
    product(6, "鬼玺神戒", 68, WITH_GAUNTLET),
    ...packs.map((name, i) => product(FIRST_PACK + i, `${name}礼包`, 30, WITH_PACK)),
  ],
  blend: [
    {
      id: 51001,
      note: "鬼玺神戒抢购所示物品",
      numbers: WITH_GAUNTLET.flat(),
    },
    ...packs.map((_, i) => ({
      id: 51000 + FIRST_PACK + i,
      note: "神戒礼包所示物品与图片",
      numbers: WITH_PACK.flat(),
      texts: [`font_guixi_jie${i + 1}`, `img_guixi_jie${i + 1}`],
    })),
    {
      id: 51200,
      note: "神戒的戒指说明",
      texts: ["六枚戒指各司一脉，级数越高，附于神戒的力量越强。", "六枚同级时，龙魂觉醒"],
    },
  ],
} satisfies Content;
