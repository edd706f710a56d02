/*
 * Turns one table of titles into two kinds of rows: the item that grants a title and the title
 * itself. Both are keyed by the same id, and titleItem leads from a title to its item, which is
 * also the cost in its row. An id added here needs its words in titleWords too, since the item's
 * name and description are put together from them.
 */
import { titleWords } from "../pictures/titles";
import { titleItem } from "../plan/economy";
import { type Material, materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const TITLES = 11;
const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];
const TOP_LEVEL = 10;

interface Title {
  /**
   * A flat list of attribute id and value in turn, so its length must be even. An empty list makes
   * a title without attributes, which then has a top level of 1.
   */
  readonly attrs: readonly number[];
  readonly condText: string;
  /**
   * Left out, it is written as 0.
   */
  readonly hours?: number;
  /**
   * Null and absent differ: null is handed on to materials, while an absent value leaves the key
   * out altogether.
   */
  readonly ware?: Material["ware"];
}

/** Whoever wins the ranking of a line of growth is called by it. */
const FIRST_RANKED = 201;
/**
 * The place in this list gives the id, 201 to 209, so a new line belongs at the end.
 */
const ranked = ["伙伴", "座驾", "神武", "背饰", "天眼", "纹身", "通灵", "宠物", "时装"].map((line, i) => [
  FIRST_RANKED + i,
  { attrs: [ATTACK, 120, LIFE, 2000, DEFENCE, 80], condText: `${line}冲榜第一名获得`, ware: null },
]);

const titles: Readonly<Record<number, Title>> = {
  ...Object.fromEntries(ranked),
  101: { attrs: [ATTACK, 30], condText: "通关章节获得", ware: null },
  102: { attrs: [ATTACK, 45, LIFE, 500], condText: "通关章节获得", ware: null },
  103: { attrs: [LIFE, 900, DEFENCE, 40], condText: "商城购买称号令获得" },
  104: { attrs: [PIERCE, 50, HIT, 30], condText: "商城购买称号令获得" },
  105: { attrs: [CRIT, 30, TOUGH, 30, DODGE, 20], condText: "通关章节获得", ware: null },
  106: { attrs: [ATTACK, 80, DEFENCE, 60, LIFE, 1200, CRIT, 30], condText: "商城购买称号令获得" },
  107: { attrs: [], condText: "商城购买称号令获得" },
  108: { attrs: [ATTACK, 150, LIFE, 2400], condText: "商城购买称号令获得", hours: 72 },
};
const items = materials(
  Object.entries(titles).map(([id, { ware }]) => ({
    id: titleItem(Number(id)),
    name: `${titleWords[id]}令`,
    icon: "medal",
    desc: `凭此令可得称号“${titleWords[id]}”，已有者可提升称号等级。`,
    leadsTo: TITLES,
    getWays: [500],
    ...(ware === undefined ? {} : { ware }),
  })),
);

/**
 * The item's param is its id less titleItem(0), which gives back the title's id as long as
 * titleItem adds a fixed offset; it must follow the spread of items to take effect. Attributes are
 * paired up by taking every even place with its neighbour: [1, 30, 2, 500] becomes [[1, 30], [2,
 * 500]]. The score is 25 for each number in the flat list, so 50 for each attribute.
 */
export default {
  ...opens({ [TITLES]: {} }),
  ...items,
  item_material: items.item_material.map((item) => ({ ...item, params: [item.id - titleItem(0)] })),
  designation: Object.entries(titles).map(([id, { attrs, condText, hours = 0 }]) => ({
    id: Number(id),
    name: titleWords[id] ?? "",
    picture: id,
    type: 1,
    attrs: attrs.flatMap((attrId, i) => (i % 2 === 0 ? [[attrId, attrs[i + 1] ?? 0] as const] : [])),
    levelAttrs: attrs,
    condText,
    score: attrs.length * 25,
    chat: 1,
    cost: [titleItem(Number(id)), 1],
    topLevel: attrs.length > 0 ? TOP_LEVEL : 1,
    hours,
  })),
  effect: [
    { id: 3201001, tips: "防御", effectType: 1, res: 5, time: 3000, desc: "刀枪不入" },
    { id: 3201002, tips: "攻击", effectType: 1, res: 5, time: 10_000, desc: "气血上涌，出手更重" },
    { id: 3201003, tips: "速度", effectType: 2, res: 5, time: 5000, desc: "双腿如灌铅" },
  ],
  blend: [
    { id: 303, note: "怪物气泡显示时间（毫秒）", numbers: [3000] },
    { id: 32003, note: "首充提示的关卡", numbers: [10, 20, 30, 40] },
  ],
} satisfies Content;
