/*
 * Names the attributes by id and marks which of them are shares instead of plain amounts. Both
 * lists flow into one attr_item table, and the blend rows then refer to those ids to group them
 * for display.
 */
import { attributeNames } from "../attributes";
import type { Content } from "../table";

type Attribute = readonly [id: number, name: string];

/**
 * Index 0 of attributeNames is skipped so that a name's index is its id. raisedBy takes the first
 * eight entries, so the extra ids must stay behind the shared names.
 */
const amounts: readonly Attribute[] = [
  ...attributeNames.slice(1).map((name, i): Attribute => [i + 1, name]),
  [23, "攻击成长"],
  [24, "生命成长"],
  [25, "防御成长"],
  [26, "破防成长"],
  [171, "移动速度"],
  [184, "身价"],
  [200, "物理攻击"],
  [201, "法术攻击"],
  [202, "物理防御"],
  [203, "法术防御"],
];
/** Growth systems raise what they give themselves, attribute by attribute from 1 on. */
const raisedBy = (first: number, system: string): Attribute[] =>
  amounts.slice(0, 8).map(([, name], i) => [first + i, `${system}${name}`]);

/**
 * Each raisedBy call fills eight ids in a row: 37 to 44, 45 to 52 and 143 to 150, which leaves 151
 * free for the entry after them.
 */
const shares: readonly Attribute[] = [
  [9, "暴击加成"],
  [12, "韧性加成"],
  [16, "攻击加成"],
  [17, "破防加成"],
  [19, "生命加成"],
  [20, "防御加成"],
  [61, "绝学伤害"],
  [62, "绝学减免"],
  [163, "命中加成"],
  [172, "闪避加成"],
  [258, "物理攻击加成"],
  [259, "法术攻击加成"],
  [260, "物理防御加成"],
  [261, "法术防御加成"],
  ...raisedBy(37, "强化"),
  ...raisedBy(45, "宝石"),
  ...raisedBy(143, "洗炼"),
  [151, "洗炼全属性"],
];

export default {
  attr_item: [
    ...amounts.map(([id, name]) => ({ id, name, quality: 1 })),
    ...shares.map(([id, name]) => ({ id, name, quality: 3, isShare: 1 })),
  ],
  blend: [
    { id: 501, note: "角色属性分组", numbers: [1, 2, 3, 4], texts: ["基础属性"] },
    { id: 502, note: "角色属性分组", numbers: [5, 6, 7, 8, 171], texts: ["战斗属性"] },
    { id: 503, note: "角色属性分组", numbers: [16, 19, 20, 17, 163, 172, 9, 12], texts: ["属性加成"] },
    { id: 504, note: "角色属性分组", numbers: [200, 201, 202, 203, 258, 259, 260, 261], texts: ["流派属性"] },
    ...[22006, 22009, 22010, 22012, 22014].map((id) => ({ id, note: "养成界面展示的属性", numbers: [1, 2, 3] })),
    { id: 22005, note: "灵宠修炼展示的属性", numbers: [1, 2, 3, 4] },
  ],
} satisfies Content;
