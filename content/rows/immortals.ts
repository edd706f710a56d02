import { lines } from "../../src/modules/growthLine/lines";
import { ATTACK, CRITICAL, growthLine, LIFE, PIERCE } from "../growthLine";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/** The divine weapon. */
export default {
  ...opens({ 29: {}, 901320: {}, 901321: {} }),
  ...growthLine({
    line: lines.immortals,
    feed: { id: 14130001, name: "淬兵石", icon: "ore", desc: "以此石淬火，神兵更利一分。" },
    soul: { id: 14440001, name: "兵魂玉", icon: "emerald", desc: "古战场上英魂所凝，可附于神兵。" },
    attrs: [
      [ATTACK, 14],
      [PIERCE, 5],
    ],
    firstClass: 1471,
    skills: [
      ["寒锋", "hanfeng", ATTACK, 60, "攻击"],
      ["裂甲", "liejia", PIERCE, 45, "破防"],
      ["饮血", "yinxue", LIFE, 900, "生命"],
      ["斩魄", "zhanpo", CRITICAL, 60, "暴击"],
    ],
    firstLook: 5001,
    looks: [
      ["青霜剑", "青霜剑谱"],
      ["破军刀", "破军刀谱"],
      ["流云扇", "流云扇骨"],
      ["龙吟戟", "龙吟戟图"],
      ["赤霄神剑", "赤霄剑匣"],
      ["日月双轮", "日月轮盘"],
    ],
    folder: "weapon",
    type: 2,
    firstItem: 11700001,
  }),
  rule_help: [
    {
      id: 20013,
      title: "神兵升级",
      text: "消耗淬兵石提升神兵等级，等级越高，攻击与破防越强。<br/>到达一定等级时，神兵自行领悟技能，并随等级继续精进。",
    },
    {
      id: 20014,
      title: "神兵幻化",
      text: "以剑谱、刀谱等物激活神兵的幻化形态，再用同样的物品升阶。<br/>所有已激活形态的属性同时生效，所显形态可随时更换。",
    },
    {
      id: 20015,
      title: "神兵附魂",
      text: "消耗兵魂玉提升四道兵魂，各有所长。<br/>兵魂的等级上限随主角等级提高。",
    },
  ],
} satisfies Content;
