type Pair = readonly [attrId: number, value: number];

/** What the first attributes are called, by their ids. */
export const attributeNames = ["", "攻击", "生命", "防御", "破防", "命中", "闪避", "暴击", "韧性"] as const;

/** What a skill says that only makes strong. */
export const gaining = (tipAttrs: readonly Pair[]) => ({
  tipAttrs,
  des: `${tipAttrs.map(([id, value]) => `${attributeNames[id]}提升${value}`).join("，")}。`,
});
