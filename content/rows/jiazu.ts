/*
 * Assembles the tables of the guild: its items, emblems, levels, seat skills, donations, tasks,
 * rewards, settings and error texts. Most rows are computed from a level or a list position, while
 * amounts to pay and many of the rewards are asked from guildAsks and guildBrings by that same
 * number. Item ids, parameter ids and reward kinds come from the module's params, so content and
 * module share one set of constants. Reordering a list therefore changes ids and rewards together.
 */
import {
  DONATION_TOKEN,
  FOR_DONATIONS,
  FOR_LEVEL,
  FOUNDING_TOKEN,
  HALO,
  HALO_LIFE,
  P,
  RENAMING_PAPER,
} from "../../src/modules/jiazu/params";
import { BOUND_INGOT, COPPER, INGOT } from "../../src/modules/player/currencies";
import { passiveSkills } from "../passiveSkills";
import { guildAsks, guildBrings } from "../plan/economy";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const GUILD = 457;
/**
 * Attribute ids, used as the first member of the pairs in the seat skills and the level
 * attributes.
 */
const [ATTACK, LIFE, DEFENCE] = [1, 2, 3];
/** More of the attack. */
const ATTACK_SHARE = 16;
/**
 * SEATS matches the five entries given to passiveSkills. A seat level takes the first so many
 * skills by slice, so raising SEATS alone would add levels that teach nothing new.
 */
const [LEVELS, EMBLEMS, SEATS] = [10, 6, 5];
/**
 * Counts from 1, not 0: numbers(3) is [1, 2, 3], and numbers(0) is empty.
 */
const numbers = (count: number): number[] => Array.from({ length: count }, (_, i) => i + 1);

/** Banner, pattern and surname mark. */
const emblems = ["qizhi", "huawen", "xingshi"];

/**
 * Order within a row: deed, shown name, amount needed, guild experience, jump target. The name
 * spells out the amount, so both have to be changed together. The position gives the task id and
 * alternates the token award: 1 for the first task, 2 for the second, 1 for the third.
 */
const tasks = [
  ["gate", "闯过3道关卡", 3, 20, 46],
  ["copy", "通关2次副本", 2, 20, 341],
  ["boss", "击败3名首领", 3, 20, 61],
  ["kill", "击败200只怪物", 200, 20, 46],
  ["guildDonation", "为帮会捐献2次", 2, 20, 85031],
  ["strengthen", "强化装备5次", 5, 20, 17],
] as const;

/** What the seat of a guild teaches all members, one more with each of its levels. */
const seatSkills = passiveSkills(
  GUILD,
  5811,
  [0, 0],
  [
    ["同心协力", "duanyu", [[ATTACK, 200, "攻击"]]],
    ["固若金汤", "jinyi", [[DEFENCE, 100, "防御"]]],
    ["生生不息", "hushen", [[LIFE, 3000, "生命"]]],
    ["锐不可当", "jianqi", [[ATTACK, 500, "攻击"]]],
    ["百战不殆", "tiangang", [[LIFE, 8000, "生命"]]],
  ],
).skill;

/**
 * The founding price is read from guildAsks.founding here and again in the P.foundingCost row, so
 * shop and founding cannot drift apart.
 */
const stuff = materials([
  {
    id: FOUNDING_TOKEN,
    name: "帮主令",
    icon: "token",
    desc: "持此令者可自立门户，创建帮会；也可捐献给帮会。",
    leadsTo: GUILD,
    ware: { price: [INGOT, guildAsks.founding] },
  },
  {
    id: RENAMING_PAPER,
    name: "帮会改名帖",
    icon: "scroll",
    desc: "族长用来更改帮会的名称与徽记。",
    leadsTo: GUILD,
    ware: { price: [INGOT, guildAsks.renaming] },
  },
  {
    id: DONATION_TOKEN,
    name: "供奉令",
    icon: "seal",
    desc: "完成帮会任务所得，捐献给帮会可增加帮会经验。",
    leadsTo: GUILD,
    ware: {},
  },
  {
    id: HALO,
    name: "神座光环",
    icon: "pearl",
    desc: `帮会神座之光，每一重为全体成员提升生命${HALO_LIFE}。`,
    leadsTo: GUILD,
    ware: null,
  },
]);

/**
 * At level 3 a guild holds 30 members, has hall level 2, gives 1800 life, 120 attack and 60
 * defence, and its halo shares are 0.016 and 0.032. The last level has nextExp 0, as nothing
 * follows it. In family_reward the level rows use their level, 2 to 10, as id and the donation
 * rows start at 101, which keeps the two kinds apart in one table. Keys written after the spreads
 * replace a table of the same name from opens or materials.
 */
export default {
  ...opens({
    119: { gift: [[FOUNDING_TOKEN, 1]] },
    456: {},
    457: {},
    470: {},
    471: {},
    85030: {},
    85031: {},
    85020: {},
    85021: {},
  }),
  ...stuff,
  skill: seatSkills,
  family_flag: emblems.flatMap((part, group) =>
    numbers(EMBLEMS).map((sId) => ({ grp: group + 1, sId, icon: `img_${part}${sId}` })),
  ),
  family_level: numbers(LEVELS).map((level) => ({
    level,
    nextExp: level < LEVELS ? guildAsks.level(level) : 0,
    population: 10 * level,
    halllevel: Math.ceil(level / 2),
    attr: [
      [LIFE, 600 * level],
      [ATTACK, 40 * level],
      [DEFENCE, 20 * level],
    ],
    twoHaloAttr: [[ATTACK_SHARE, (10 + 2 * level) / 1000]],
    threeHaloAttr: [[ATTACK_SHARE, (20 + 4 * level) / 1000]],
  })),
  family_god_level: numbers(SEATS).map((level) => ({
    level,
    skill: seatSkills.slice(0, level).map(({ id }) => [id]),
    expSkill: [[HALO, level]],
  })),
  family_donated: [
    { id: 1, name: "铜钱捐献", constItem: [COPPER, 50_000], limit: 10, exp: 10 },
    { id: 2, name: "元宝捐献", constItem: [BOUND_INGOT, 20], limit: 5, exp: 30 },
    { id: 3, name: "供奉令", constItem: [DONATION_TOKEN, 1], allDonate: 1, exp: 20 },
    { id: 4, name: "帮主令", constItem: [FOUNDING_TOKEN, 1], limit: 1, exp: 300 },
  ].map((row) => ({ ...row, rewardItem: guildBrings.donation(row.id) })),
  family_task: tasks.map(([deed, name, need, exp, jump], i) => ({
    id: i + 1,
    deed,
    name,
    need,
    exp,
    jump,
    award: [[DONATION_TOKEN, 1 + (i % 2)], ...guildBrings.task(i + 1)],
  })),
  family_task_week: [100, 250, 400, 600].map((expReq, i) => ({
    id: i + 1,
    expReq,
    rewardItem: guildBrings.week(i + 1),
  })),
  family_reward: [
    ...numbers(LEVELS)
      .slice(1)
      .map((need) => ({ id: need, kind: FOR_LEVEL, need, award: guildBrings.level(need) })),
    ...[3, 8, 15].map((need, i) => ({
      id: 101 + i,
      kind: FOR_DONATIONS,
      need,
      award: guildBrings.donations(i + 1),
    })),
  ],
  blend: [
    { id: P.foundingCost, note: "创建帮会：货币与数量", numbers: [INGOT, guildAsks.founding] },
    { id: P.foundingVip, note: "创建帮会所需SVIP等级", numbers: [3] },
    { id: P.renamingCost, note: "帮会改名：道具与数量", numbers: [RENAMING_PAPER, 1] },
    {
      id: 31016,
      note: "帮会主页说明",
      texts: ["同门同心，其利断金。<br/>与帮会兄弟一同供奉、围猎、争霸，共享陵中奇珍。"],
    },
  ],
  erorr_code: [
    { code: 43201, text: "帮会名称须为2到7个汉字、字母或数字" },
    { code: 43202, text: "该帮会名称已被使用" },
    { code: 43203, text: "您已加入帮会" },
    { code: 43204, text: "帮会人数已满" },
    { code: 43205, text: "战力未达到帮会要求" },
    { code: 43206, text: "帮会暂不接受申请" },
    { code: 43207, text: "对方已不在名单中" },
    { code: 43208, text: "只有族长才能进行此操作" },
    { code: 43209, text: "族长须先转让职位或解散帮会" },
    { code: 43210, text: "帮会联赛进行中，请稍后再试" },
    { code: 43211, text: "族长离线未满3天，无法弹劾" },
    { code: 43212, text: "SVIP等级不足" },
  ],
} satisfies Content;
