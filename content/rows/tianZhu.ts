/*
 * Hands the bead's items, skills and looks to growthLine, whose rows are spread into the content,
 * and adds the functions it opens, its plain look and its help texts. The blend and rule_help keys
 * stand after the spreads, so they would replace a spread key of the same name whole rather than
 * merge with it.
 */
import { lines } from "../../src/modules/growthLine/lines";
import { ATTACK, DEFENCE, growthLine, LIFE, TOUGHNESS } from "../growthLine";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * The growth line starts its looks at this id, and the blend row repeats it for a bead without a
 * chosen look, so both must move together.
 */
const FIRST_BEAD = 38001;

/** The heavenly bead. */
export default {
  ...opens({ 901421: {}, 901422: {}, 901423: {} }),
  ...growthLine({
    line: lines.tianZhu,
    feed: { id: 11440002, name: "天河砂", icon: "crystal", desc: "银河落入人间的细砂，可养天珠。" },
    soul: { id: 11540002, name: "珠魂露", icon: "potion", desc: "月夜里凝在珠上的露水，可滋养珠中之魂。" },
    attrs: [
      [DEFENCE, 9],
      [LIFE, 120],
    ],
    firstClass: 1481,
    skills: [
      ["凝辉", "ninghui", DEFENCE, 50, "防御"],
      ["映月", "yingyue", LIFE, 1000, "生命"],
      ["破瘴", "pozhang", ATTACK, 80, "攻击"],
      ["镇魂", "zhenhun", TOUGHNESS, 70, "韧性"],
    ],
    firstLook: FIRST_BEAD,
    looks: [
      ["青玉珠", "青玉珠胎"],
      ["月魄珠", "月魄珠胎"],
      ["玄冰珠", "玄冰珠胎"],
      ["紫雷珠", "紫雷珠胎"],
      ["赤焰龙珠", "赤焰龙胎"],
      ["混元天珠", "混元珠胎"],
    ],
    folder: "still",
    type: 0,
    firstItem: 11700021,
  }),
  blend: [{ id: 15, note: "未幻化时天珠的外观，按职业", numbers: [FIRST_BEAD, FIRST_BEAD] }],
  rule_help: [
    {
      id: 20050,
      title: "天珠升级",
      text: "消耗天河砂提升天珠等级，防御与生命随之增长。<br/>到达一定等级时，天珠自行领悟技能。",
    },
    {
      id: 20051,
      title: "天珠幻化",
      text: "以珠胎激活天珠的幻化形态，再用同样的珠胎升阶。<br/>所有已激活形态的属性同时生效。",
    },
    { id: 20052, title: "天珠附魂", text: "消耗珠魂露滋养四道珠魂。<br/>珠魂的等级上限随主角等级提高。" },
  ],
} satisfies Content;
