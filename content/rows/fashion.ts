import { lines } from "../../src/modules/growthLine/lines";
import { ATTACK, CRITICAL, DEFENCE, growthLine, LIFE } from "../growthLine";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/** The fashions, each cut for men and for women. */
export default {
  ...opens({ 901431: {}, 901432: {}, 901433: {} }),
  ...growthLine({
    line: lines.fashion,
    feed: { id: 11440003, name: "天蚕丝", icon: "scroll", desc: "千年天蚕所吐，裁衣的上品。" },
    soul: { id: 11540003, name: "衣魂锦", icon: "amethyst", desc: "织入星光的锦缎，可唤醒衣中之魂。" },
    attrs: [
      [LIFE, 150],
      [ATTACK, 9],
    ],
    firstClass: 1485,
    skills: [
      ["霓裳", "nichang", LIFE, 1100, "生命"],
      ["束甲", "shujia", DEFENCE, 55, "防御"],
      ["惊鸿", "jinghong", ATTACK, 90, "攻击"],
      ["倾城", "qingcheng", CRITICAL, 70, "暴击"],
    ],
    firstLook: 39010,
    looks: [
      ["踏青行装", "踏青衣样"],
      ["夜行黑衣", "夜行衣样"],
      ["云锦长袍", "云锦衣样"],
      ["苗疆银饰", "苗银衣样"],
      ["赤翎战甲", "赤翎甲样"],
      ["鎏金华服", "鎏金衣样"],
    ],
    folder: "role",
    type: 1,
    firstItem: 11700031,
  }),
  rule_help: [
    {
      id: 20047,
      title: "时装升级",
      text: "消耗天蚕丝提升时装等级，生命与攻击随之增长。<br/>到达一定等级时，自行领悟技能。",
    },
    {
      id: 20048,
      title: "时装幻化",
      text: "以衣样激活时装，再用同样的衣样升阶。<br/>所有已激活时装的属性同时生效，身上所穿可随时更换。",
    },
    { id: 20049, title: "时装附魂", text: "消耗衣魂锦唤醒四道衣魂。<br/>衣魂的等级上限随主角等级提高。" },
  ],
} satisfies Content;
