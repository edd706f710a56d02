import { lines } from "../../src/modules/growthLine/lines";
import { ATTACK, DEFENCE, growthLine, LIFE, TOUGHNESS } from "../growthLine";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/** The wings. */
export default {
  ...opens({ 901411: {}, 901412: {}, 901413: {} }),
  ...growthLine({
    line: lines.wing,
    feed: { id: 11440001, name: "凌风羽", icon: "feather", desc: "随风不坠的轻羽，用来丰满灵翼。" },
    soul: { id: 11540001, name: "羽魂晶", icon: "sapphire", desc: "神鸟陨落之处所生，可唤醒灵翼中的魂灵。" },
    attrs: [
      [LIFE, 190],
      [TOUGHNESS, 4],
    ],
    firstClass: 1475,
    skills: [
      ["御风", "yufeng", LIFE, 800, "生命"],
      ["护心", "huxin", DEFENCE, 40, "防御"],
      ["疾羽", "jiyu", ATTACK, 70, "攻击"],
      ["凌霄", "lingxiao", TOUGHNESS, 60, "韧性"],
    ],
    firstLook: 37001,
    looks: [
      ["青鸾羽", "青鸾翎"],
      ["墨鸦羽", "墨鸦翎"],
      ["冰蝶翼", "冰蝶蜕"],
      ["金乌翼", "金乌翎"],
      ["朱雀焰翼", "朱雀焰翎"],
      ["鲲鹏天翼", "鲲鹏天翎"],
    ],
    folder: "bag",
    type: 3,
    firstItem: 11700011,
  }),
  rule_help: [
    {
      id: 20016,
      title: "灵翼升级",
      text: "消耗凌风羽提升灵翼等级，生命与韧性随之增长。<br/>到达一定等级时，灵翼自行领悟技能。",
    },
    {
      id: 20017,
      title: "灵翼幻化",
      text: "以神鸟的翎羽激活灵翼的幻化形态，再用同样的翎羽升阶。<br/>所有已激活形态的属性同时生效。",
    },
    { id: 20018, title: "灵翼附魂", text: "消耗羽魂晶唤醒四道羽魂。<br/>羽魂的等级上限随主角等级提高。" },
  ],
} satisfies Content;
