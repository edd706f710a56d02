/*
 * Puts together the partner tables from three builders and some lists of its own. companionRows
 * makes the rows that partners share with pets, passiveSkills the taught skills, and materials the
 * items that feed the remaining functions. The export spreads the common rows first; tables that
 * several sources fill, such as skill, item_material and mall, are then listed again with each
 * source spread in, because a later key replaces the earlier one whole. Crests, refinement and
 * awakening are worked out here from the short lists and the partners themselves.
 */
import { ExteriorType } from "../../src/modules/config/exteriorTypes";
import { commonSkills, companionRows, inWorld, memberOf, STARS } from "../companionRows";
import { partners, tokenOf } from "../companions";
import { passiveSkills } from "../passiveSkills";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * Attribute ids, the first number of each pair in attrs and tipAttrs.
 */
const [ATTACK, LIFE, DEFENCE, CRIT] = [1, 2, 3, 7];
/**
 * STAR_SAND and CORE appear both in the rows that charge them and in the materials below, so the
 * shared constant keeps the two sides on the same item.
 */
const [FOOD, BREAKTHROUGH, STAR_SAND, CORE, LETTER] = [17130001, 17140001, 17330001, 17440001, 14740003];

/** Two star-signs for each type: their names and which of their stars is the main one. */
const crests = [
  [1, 4, "贪狼", ATTACK, 6],
  [1, 5, "七杀", CRIT, 4],
  [2, 4, "天府", LIFE, 70],
  [2, 5, "武曲", DEFENCE, 4],
  [3, 4, "文昌", LIFE, 60],
  [3, 5, "天机", CRIT, 4],
] as const;
/**
 * The main star is put in front as slot 0, so these fill slots 1 to 8 and a crest has nine rows.
 * The main star needs 10 and gives five times the value, the others need 4 and give it once: the
 * first crest has attack 30 in slot 0 and 6 in each palace, for 42 needed in all.
 */
const PALACES = ["枢", "璇", "玑", "权", "衡", "阳", "光", "辅"];
/**
 * Written alike into all nine slots of a crest.
 */
const CREST_LEVELS = 10;

/** The few who have something left to wake up to. */
const awakenings = [
  [4102, 5, "殿下归位", "jianqi"],
  [4104, 3, "千年一醒", "longlin"],
] as const;
/**
 * Awakened skills count up from this class by their position in the list. An eleventh would reach
 * class 2200, where the skill pool of the pets begins.
 */
const AWAKENED_CLASS = 2190;
/**
 * Place 0 gives 21900001 and place 1 gives 21910001. Both partner_awaken and skill call this with
 * the same index, which is what ties a partner to its skill; moving an entry changes its skill id.
 */
const awakenedSkill = (place: number): number => (AWAKENED_CLASS + place) * 10_000 + 1;

/**
 * The kind 51 is the same number that tokenOf gets for the gift and for actItem, and the three
 * functions are opened again by id in the export. A change to one of these numbers has to be made
 * in both places.
 */
const common = companionRows({
  members: partners,
  kind: 51,
  title: "伙伴",
  type: ExteriorType.Partner,
  firstClass: 2100,
  drill: { names: ["连携", "心法"], firstClass: 2130 },
  tables: { stars: "partner_star", levels: "partner_level", equips: "partner_equip", talents: "partner_talent" },
  food: [
    { id: FOOD, name: "江湖老酒", icon: "potion", desc: "同饮一坛，便是过命的交情。用于提升伙伴阵位。" },
    { id: BREAKTHROUGH, name: "金兰帖", icon: "scroll", desc: "歃血为盟的帖子，阵位每逢十级须以此突破。" },
  ],
  equipment: [
    ["同心佩", "同心玉屑", "jade"],
    ["护身符", "护身朱砂", "bloodstone"],
    ["行路靴", "行路皮料", "boots"],
    ["命匣", "命匣残片", "chest"],
  ],
  firstEquipItem: 17230001,
  firstPoint: 94650001,
  functions: { levels: 300, stars: 901501, equips: 901502 },
});
/**
 * Function 301 links this call to the letter's eatenBy and to the opened entry. The three skills
 * stand beside three amounts there, 5, 10 and 15, the first equal to the 5 given here.
 */
const taught = passiveSkills(
  301,
  2151,
  [LETTER, 5],
  [
    ["一呼百应", "heti", [[ATTACK, 80, "攻击"]]],
    ["肝胆相照", "hushen", [[LIFE, 1400, "生命"]]],
    [
      "四海同行",
      "yufeng",
      [
        [ATTACK, 140, "攻击"],
        [DEFENCE, 80, "防御"],
      ],
    ],
  ],
);
/**
 * Sixty steps of star sand cost 4 each for the first ten, 5 for the next ten and so on up to 9,
 * which is 390 altogether. The core costs a flat 3 for thirty steps, or 90, and that 3 is repeated
 * as actItem in partner_lianhua.
 */
const stuff = materials([
  {
    id: LETTER,
    name: "故人信",
    icon: "scroll" as const,
    desc: "读懂其中情义，便能领悟与伙伴同行的心得。",
    eatenBy: { 301: [5, 10, 15] },
  },
  {
    id: STAR_SAND,
    name: "星砂",
    icon: "crystal" as const,
    desc: "坠星磨成的细砂，点亮伙伴的星纹。",
    eatenBy: { 901503: Array.from({ length: 60 }, (_, i) => 4 + Math.floor(i / 10)) },
  },
  {
    id: CORE,
    name: "炼心石",
    icon: "ruby" as const,
    desc: "以心火煅烧的石头，用于炼化伙伴内核。",
    eatenBy: { 901505: Array.from({ length: 30 }, () => 3) },
  },
]);

/** The first partner is there from the first minute. */
const gift = partners.slice(0, 1).map((first) => [tokenOf(51, first), 1] as const);

/** The partners: who they are and how they grow. */
export default {
  ...common,
  ...opens({
    300: { gift, more: 2, uiName: "btn_huoban.png" },
    301: {},
    901501: {},
    901502: {},
    901503: {},
    901504: {},
    901505: {},
  }),
  partner: partners.map((member) => ({
    ...memberOf(member),
    res: inWorld(member),
    actItem: [tokenOf(51, member), 1],
    talk: member.says,
    introduce: member.story,
  })),
  partner_crest: crests.flatMap(([groupType, quality, suitName, attrId, value], i) =>
    ["主星", ...PALACES].map((palace, slot) => ({
      crestId: i + 1,
      slot,
      groupType,
      quality,
      suitName,
      name: palace,
      level: CREST_LEVELS,
      needCount: slot === 0 ? 10 : 4,
      costItemId: STAR_SAND,
      attrs: [[attrId, slot === 0 ? value * 5 : value] as const],
    })),
  ),
  partner_lianhua: partners.map(({ id, type, quality }) => ({
    occ: id,
    actItem: [CORE, 3],
    // A core never gets above the stars.
    lv_limit: STARS,
    attrs: [[type === 1 ? ATTACK : LIFE, (type === 1 ? 4 : 50) * quality] as const, [DEFENCE, 2 * quality] as const],
    add: [1, 1, 3, 2, 6, 4],
    fighting: 40 * quality,
  })),
  partner_awaken: awakenings.map(([occ, condition], i) => ({ occ, condition, skill: awakenedSkill(i) })),
  skill: [
    ...common.skill,
    ...commonSkills,
    ...taught.skill,
    ...awakenings.map(([, , name, icon], i) => ({
      id: awakenedSkill(i),
      name,
      icon,
      kind: 1,
      skillType: 1,
      des: "攻击提升600，生命提升8000。",
      tipAttrs: [
        [ATTACK, 600],
        [LIFE, 8000],
      ] as const,
    })),
  ],
  skill_active: taught.skill_active,
  item_material: [...common.item_material, ...stuff.item_material],
  mall: [...common.mall, ...stuff.mall],
  gate_supply: [...common.gate_supply, ...stuff.gate_supply],
  blend: [
    { id: 61004, note: "重置伙伴天赋的花费", numbers: [90240001, 100] },
    { id: 62004, note: "重置宠物天赋的花费", numbers: [90240001, 100] },
  ],
  rule_help: [
    {
      id: 20066,
      title: "天赋",
      text: "伙伴与宠物每升一星，所属阵位便得天赋点；通灵幻化每升一星，得通灵天赋点。<br/>点亮天赋须先学会它的前置天赋。<br/>重置后返还全部天赋点。",
    },
    {
      id: 20205,
      title: "伙伴炼化",
      text: "消耗炼心石提升伙伴内核的等级，属性随之增长。<br/>内核等级不能超过伙伴的星级。",
    },
  ],
  erorr_code: [{ code: 50219, text: "内核等级不能超过伙伴星级" }],
} satisfies Content;
