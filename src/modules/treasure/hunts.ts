/** What makes a hunt differ from the others. */
export interface Hunt {
  readonly funcId: number;
  readonly windowId: number;
  readonly label: string;
  /** Each draw leaves one of these, to be spent in the exchange; 0 where there is none. */
  readonly coupon: number;
  /** How many draws each of the three buttons makes. */
  readonly draws: readonly [one: number, some: number, many: number];
  /** A single draw a day costs nothing. */
  readonly isFreeDaily?: true;
  /** A bag of its own, in which all finds lie until they are taken out. */
  readonly bag?: number;
}

const USUAL = [1, 10, 50] as const;

/** All hunts, by their types. Keys pay for them, and jade for prayers. */
export const hunts: Readonly<Record<number, Hunt>> = {
  0: { funcId: 92, windowId: 93, label: "装备寻宝", coupon: 90840001, draws: USUAL, isFreeDaily: true },
  1: { funcId: 93, windowId: 115, label: "巅峰寻宝", coupon: 90940001, draws: USUAL },
  2: { funcId: 94, windowId: 116, label: "至尊寻宝", coupon: 91040001, draws: USUAL },
  3: { funcId: 95, windowId: 393, label: "灵宝寻宝", coupon: 91140001, draws: [1, 10, 30], isFreeDaily: true },
  4: { funcId: 91, windowId: 113, label: "法宝寻宝", coupon: 91240001, draws: USUAL },
  5: { funcId: 902530, windowId: 902530, label: "仙玉祈福", coupon: 0, draws: USUAL, bag: 4 },
  6: { funcId: 902502, windowId: 902502, label: "六道寻宝", coupon: 96240001, draws: USUAL },
  7: { funcId: 492, windowId: 902501, label: "四灵寻宝", coupon: 0, draws: USUAL },
};

/** What a draw is called. */
export const wordOf = (type: number): string => (type === PRAYERS ? "祈福" : "寻宝");

export const huntTypes: readonly number[] = Object.keys(hunts).map(Number);
export const EQUIPMENT_HUNT = 0;
export const RUNE_HUNT = 3;
export const AMULET_HUNT = 4;
export const PRAYERS = 5;
export const SECT_HUNT = 6;
export const SPIRIT_HUNT = 7;
