import { type SkinKind, type SkinLook, skins } from "./skins";

/** A suit of the wardrobe: its clothes, its weapon and what is worn on the back. */
export interface Suit {
  readonly name: string;
  /** Its shelf in the wardrobe. */
  readonly group: number;
  readonly looks: readonly [outfit: SkinLook, weapon: SkinLook, back: SkinLook];
}

const suit = (name: string, group: number, outfit: number, weapon: number, back: number): Suit => {
  const pick = (kind: SkinKind, place: number): SkinLook => {
    const look = skins[kind][place];
    if (!look) throw new Error(`${name}: there is no ${kind} ${place}`);
    return look;
  };
  return { name, group, looks: [pick("outfit", outfit), pick("weapon", weapon), pick("back", back)] };
};

/** The shelves: the names stand on their pictures. */
export const SHELVES = ["江湖", "风云", "天命"] as const;

export const suits: readonly Suit[] = [
  suit("竹林隐侠", 1, 0, 0, 0),
  suit("踏浪镖客", 1, 1, 1, 1),
  suit("碧水游龙", 1, 0, 2, 1),
  suit("花间行者", 1, 1, 0, 2),
  suit("云中飞将", 1, 1, 2, 0),
  suit("燎原烈将", 2, 2, 3, 3),
  suit("月下仙踪", 2, 3, 2, 2),
  suit("焰羽飞仙", 2, 3, 3, 3),
  suit("九五至尊", 3, 4, 4, 5),
  suit("凤舞九天", 3, 5, 5, 4),
];

/** Their buttons show the whole suit: men's pictures have these numbers, women's the next ones. */
const SUIT_ICONS = 1_401_000_000;
export const suitIcon = (place: number): number => SUIT_ICONS + 10 * place;
export const suitOfIcon = (icon: number): Suit | undefined => suits[Math.floor((icon - SUIT_ICONS) / 10)];

/** Sets of skins of one system, by their places there. */
export const skinSets = [
  { kind: "mount", id: 201, name: "山野群英", places: [0, 1, 2] },
  { kind: "mount", id: 202, name: "林间异兽", places: [2, 3, 4] },
  { kind: "mount", id: 203, name: "祥瑞神兽", places: [3, 4, 5] },
  { kind: "skyeye", id: 211, name: "寻幽三宝", places: [0, 1, 2] },
  { kind: "skyeye", id: 212, name: "天工奇巧", places: [2, 3, 4] },
  { kind: "skyeye", id: 213, name: "洞天三珍", places: [3, 4, 5] },
  { kind: "tattoo", id: 221, name: "天地玄纹", places: [0, 1, 2] },
  { kind: "tattoo", id: 222, name: "三灵圣印", places: [2, 3, 4] },
  { kind: "tattoo", id: 223, name: "星宿圣纹", places: [3, 4, 5] },
] as const;

/** Sets of those who stand beside the player, of what he can turn into, and of his children. */
export const companionSets = [
  { kind: "partner", id: 231, name: "市井同道", members: [4101, 4103, 4105] },
  { kind: "partner", id: 232, name: "故国遗梦", members: [4102, 4104, 4106] },
  { kind: "partner", id: 233, name: "生死之交", members: [4101, 4102, 4106] },
  { kind: "pet", id: 241, name: "灯火相伴", members: [4201, 4203, 4205] },
  { kind: "pet", id: 242, name: "山月同归", members: [4202, 4204, 4206] },
  { kind: "pet", id: 243, name: "墓道三友", members: [4201, 4202, 4204] },
  { kind: "spirit", id: 251, name: "山海灵契", members: [6001, 6002] },
  { kind: "spirit", id: 252, name: "昼夜同辉", members: [6003, 6004] },
  { kind: "spirit", id: 253, name: "万灵朝宗", members: [6001, 6003, 6005] },
  { kind: "child", id: 261, name: "荷塘嬉戏", members: [44001, 44002] },
  { kind: "child", id: 262, name: "四时福气", members: [44001, 44003, 44004] },
  { kind: "child", id: 263, name: "天上人间", members: [44005, 44006, 44007] },
] as const;

/** Sets of collectibles, by their groups. */
export const treasureSets = [
  { id: 301, name: "礼天重器", groups: [1, 2] },
  { id: 302, name: "金瓯瓷韵", groups: [3, 4] },
  { id: 303, name: "典乐雅集", groups: [5, 6] },
  { id: 304, name: "泉符宝玺", groups: [7, 8] },
  { id: 305, name: "瑞兽天工", groups: [9, 10] },
  { id: 306, name: "灯影神物", groups: [11, 12] },
] as const;
