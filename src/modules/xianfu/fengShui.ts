import type { RowOf } from "../../../content/table";

export type Decoration = RowOf<"xianfu_decorate">;

/** A decoration's id is slot × 100 + level. */
export const slotOf = (id: number): number => Math.floor(id / 100);
export const levelOf = (id: number): number => id % 100;

/** What decorations do for the estate, by the kind of their effect. Kind 0 raises what a building produces. */
const effects = {
  1: ["smeltConsumeReduceValue", "炼制消耗药材减少", "%"],
  2: ["successAddValue", "所有炼制成功率提升", "%"],
  3: ["dailySmeltTimeAddValue", "开炉一次炼制次数上限增加", "次"],
  4: ["travelConsumeReduceValue", "所有萌宠游历花费减少", "%"],
  5: ["travelExpAddValue", "所有萌宠游历经验增加", "%"],
  6: ["maxRuningCountAddValue", "所有萌宠游历次数增加", "次"],
} as const;

export type EffectName = (typeof effects)[keyof typeof effects][0];

const effectOf = (kind: number) => (effects as Readonly<Record<number, (typeof effects)[1 | 2 | 3 | 4 | 5 | 6]>>)[kind];

/** What a decoration is good for, and how much; what isn't put up yet does what it will do, so far for nothing. */
export function effectValue(row: Decoration, next: Decoration): readonly [name: EffectName, value: number] | null {
  const effect = effectOf(next.effect);
  return effect ? [effect[0], row.params[0] ?? 0] : null;
}

export function effectText(kind: number, value: number): string {
  const [, before = "", after = ""] = effectOf(kind) ?? [];
  return before && `${before}${value}${after}`;
}

/** Kinds of bonus: more every second, a share more, or luck that multiplies. */
export function produceText(kind: number, building: number, value: number, params: readonly number[]): string {
  const thing = building === 0 ? "口粮" : "药材";
  const bonus = [`收益增加${value}点`, `收益增加${value}%`, `有${value}%概率${params[3]}倍暴击`][kind - 1];
  return bonus ? `每秒${thing}${bonus}` : "";
}
