/*
 * Lays out the skills and training rows of the secret arts. Skills linked to an art come in six
 * groups of three and are learnt with notes; four science skills stand alone and take their ids
 * and levels from the arts module. The helpers below build attributes, passiveSkills turns the
 * lists into rows, and the export flattens these into the skill tables and reuses their attributes
 * for training. Currency and notes for the arts are listed as supplies at the end.
 */
import { knowledgeArts, scienceArts } from "../../src/modules/magicArt/arts";
import { SKILL_CURRENCY } from "../../src/modules/player/currencies";
import { passiveSkills } from "../passiveSkills";
import { itemIcon } from "../pictures/items";
import { shopAsks } from "../plan/economy";
import { sold } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const SECRET_ARTS = 15;
const HIGHEST = 20;
const CLASS = 10_000;
/** Teaches what is linked to an art. */
const NOTES = 14740002;

/**
 * Each of these helpers pairs an attribute's id with its value and the word shown for it, so that
 * a skill can't name one attribute and raise another.
 */
const attack = (value: number) => [1, value, "攻击"] as const;
const life = (value: number) => [2, value, "生命"] as const;
const defence = (value: number) => [3, value, "防御"] as const;
const pierce = (value: number) => [4, value, "破防"] as const;
const hit = (value: number) => [5, value, "命中"] as const;
const dodge = (value: number) => [6, value, "闪避"] as const;
const critical = (value: number) => [7, value, "暴击"] as const;
const toughness = (value: number) => [8, value, "韧性"] as const;

type Skills = Parameters<typeof passiveSkills>[3];
/**
 * The outer place is the slot of the art, and sets both the ids and the notes needed; add new
 * groups at the end to keep the existing ids.
 */
const linked: readonly Skills[] = [
  [
    ["沉肩坠肘", "chenjian", [attack(60)]],
    ["听风辨位", "tingfeng", [hit(30), attack(80)]],
    ["力破千钧", "qianjun", [attack(160), pierce(50)]],
  ],
  [
    ["踏脉寻根", "tamai", [life(900)]],
    ["土遁护身", "tudun", [defence(60), life(700)]],
    ["地脉相连", "dimai", [life(2200), defence(90)]],
  ],
  [
    ["引火入符", "yinhuo", [pierce(50)]],
    ["雷音震耳", "leiyin", [critical(40), attack(90)]],
    ["火中取栗", "huozhong", [attack(200), critical(50)]],
  ],
  [
    ["寒潭吐纳", "hantan", [toughness(40)]],
    ["冰心不动", "bingxin", [defence(110), toughness(40)]],
    ["霜凝百步", "shuangning", [life(2600), toughness(70)]],
  ],
  [
    ["目力如炬", "muli", [hit(50)]],
    ["一线牵机", "qianji", [hit(50), critical(50)]],
    ["云开见月", "yunkai", [attack(240), hit(60)]],
  ],
  [
    ["七星步法", "qixing", [dodge(50)]],
    ["符箓加身", "fulu", [defence(140), dodge(40)]],
    ["万邪避退", "wanxie", [attack(260), life(3200)]],
  ],
];
/**
 * Matched by place with scienceArts, which supplies id and level; the two lists must keep the same
 * order and length.
 */
const sciences: Skills = [
  ["分金定穴", "dingxue", [attack(120)]],
  ["观星断代", "guanxing", [life(1800)]],
  ["机关之学", "jiguan", [defence(120)]],
  ["青铜铭文", "mingwen", [attack(200), pierce(80)]],
];

/**
 * The highest level costs nothing because no level follows it: level 1 costs 40, level 19 costs
 * 760, level 20 costs 0.
 */
const costAt = (level: number): number => (level < HIGHEST ? 40 * level : 0);
/**
 * Slot 0 starts at 1011 with 5 notes, slot 5 at 1061 with 20. The step of 10 leaves room for the
 * three skills of a group.
 */
const groups = linked.map((skills, slot) =>
  passiveSkills(SECRET_ARTS, 1011 + slot * 10, [NOTES, 5 + 3 * slot], skills),
);
/**
 * Each science is passed alone, as a list of one, because its id comes from its art and doesn't
 * follow from the one before. The pair of zeros stands where the linked groups name their notes.
 */
const scienceSkills = sciences.flatMap(
  (skill, i) => passiveSkills(SECRET_ARTS, scienceArts[i]?.[0] ?? 0, [0, 0], [skill]).skill,
);
/**
 * Hands on a row's pairs of id and value, leaving its texts behind.
 */
const withoutNames = ({ tipAttrs }: { readonly tipAttrs: readonly (readonly [number, number])[] }) => tipAttrs;

export default {
  ...opens({ 102: {}, 15: { gift: [[NOTES, 5]] } }),
  item_material: [
    {
      id: NOTES,
      name: "秘术手札",
      desc: "前辈高人随手记下的心得，可领悟与秘术相连的功法。",
      stack: 9999,
      icon: itemIcon("book"),
      quality: 4,
      getWays: [1, 500],
      funcId: SECRET_ARTS,
      mallId: NOTES,
    },
  ],
  mall: [sold(NOTES, shopAsks.secretArtNotes)],
  skill: [...groups.flatMap(({ skill }) => skill), ...scienceSkills],
  skill_active: groups.flatMap(({ skill_active }) => skill_active),
  skill_train: [
    ...knowledgeArts.flatMap(([art, from]) =>
      Array.from({ length: HIGHEST }, (_, before) => ({
        id: art * CLASS + before + 1,
        cost: costAt(before + 1),
        unlockText: `角色${from}级领悟`,
      })),
    ),
    ...groups.flatMap(({ skill }) => skill).map((row) => ({ id: row.id, attrs: withoutNames(row) })),
    ...scienceSkills.map((row, i) => ({
      id: row.id,
      attrs: withoutNames(row),
      unlockText: `角色${scienceArts[i]?.[1]}级领悟`,
      text: row.des,
    })),
  ],
  gate_supply: [
    {
      funcId: SECRET_ARTS,
      itemId: SKILL_CURRENCY,
      steps: Array.from({ length: 60 }, (_, i) => costAt(1 + Math.floor(i / 4))),
    },
    { funcId: SECRET_ARTS, itemId: NOTES, steps: Array.from({ length: 20 }, (_, i) => 3 + Math.floor(i / 4)) },
  ],
} satisfies Content;
