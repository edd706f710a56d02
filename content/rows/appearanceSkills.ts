/*
 * Defines passive skills for five systems, three each, learned with one kind of item.
 * passiveSkills turns each list into rows for two tables, and taught keeps them together until the
 * export flattens them. The same skills also yield the ids in setting 10202.
 */
import { getSkillPureIdById } from "../../src/modules/common/itemIds";
import { passiveSkills } from "../passiveSkills";
import { shopAsks } from "../plan/economy";
import { materials } from "../plan/materials";
import type { Content } from "../table";

/** Teaches the skills of mounts, weapons, outfits, back ornaments and tattoos. */
const MANUAL = 14740001;
/** What the three skills of a system cost. */
const LESSONS = [10, 20, 30];

/**
 * These helpers put an attribute's id, amount and label into one tuple, so a skill can't show a
 * label that belongs to another id.
 */
const attack = (value: number) => [1, value, "攻击"] as const;
const life = (value: number) => [2, value, "生命"] as const;
const defence = (value: number) => [3, value, "防御"] as const;
const pierce = (value: number) => [4, value, "破防"] as const;
const critical = (value: number) => [7, value, "暴击"] as const;
const toughness = (value: number) => [8, value, "韧性"] as const;

/**
 * The first argument of each call is a function id that returns as a key of the manual's eatenBy,
 * so another system needs an entry in both places. The cost stands twice as well: 10 manuals here,
 * and 10, 20 and 30 in LESSONS.
 */
const taught = [
  passiveSkills(
    45,
    1411,
    [MANUAL, 10],
    [
      ["踏雪无痕", "zuoqi", [life(1200)]],
      ["铁蹄破阵", "chongzhuang", [attack(110), pierce(40)]],
      ["人马合一", "heti", [life(2600), defence(90)]],
    ],
  ),
  passiveSkills(
    901402,
    1421,
    [MANUAL, 10],
    [
      ["锋芒初露", "jianqi", [attack(90)]],
      ["断玉分金", "duanyu", [attack(140), pierce(70)]],
      ["神兵护主", "hushen", [attack(220), critical(60)]],
    ],
  ),
  passiveSkills(
    174,
    1431,
    [MANUAL, 10],
    [
      ["锦衣如甲", "jinyi", [defence(60)]],
      ["宽袍藏锋", "cangfeng", [defence(90), attack(80)]],
      ["华服照世", "huafu", [life(2400), defence(140)]],
    ],
  ),
  passiveSkills(
    32,
    1441,
    [MANUAL, 10],
    [
      ["御风而行", "yufeng", [life(1000)]],
      ["羽翼遮天", "yuyi", [life(1500), toughness(40)]],
      ["扶摇九万", "fuyao", [attack(180), life(2200)]],
    ],
  ),
  passiveSkills(
    901409,
    1461,
    [MANUAL, 10],
    [
      ["龙鳞刺青", "longlin", [defence(70)]],
      ["虎魄入骨", "hupo", [attack(120), critical(40)]],
      ["百兽朝拜", "baishou", [attack(180), defence(120)]],
    ],
  ),
];

export default {
  ...materials([
    {
      id: MANUAL,
      name: "功法残卷",
      desc: "记着前人心得的残卷，集齐数张便可领悟外观的被动技能。",
      icon: "manual",
      eatenBy: { 45: LESSONS, 901402: LESSONS, 174: LESSONS, 32: LESSONS, 901409: LESSONS },
      ware: shopAsks.secretArtNotes,
    },
  ]),
  blend: [
    {
      id: 10202,
      note: "习得时提示的技能",
      numbers: taught.flatMap(({ skill }) => skill.map(({ id }) => getSkillPureIdById(id))),
    },
  ],
  skill: taught.flatMap(({ skill }) => skill),
  skill_active: taught.flatMap(({ skill_active }) => skill_active),
} satisfies Content;
