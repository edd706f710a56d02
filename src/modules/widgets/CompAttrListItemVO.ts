import type { AttrPair } from "../../utils/attr/attributes";

/** A row of `CompAttrList`: an attribute now and, above 0, at the next level. */
export class CompAttrListItemVO {
  private constructor(
    readonly id: number,
    readonly value: number,
    readonly nextValue: number,
  ) {}

  static CreateAttItemVo(id: number, value: number, nextValue: number): CompAttrListItemVO {
    return new CompAttrListItemVO(id, value, nextValue);
  }

  /** Both lists name their attributes in the same order. */
  static CreateAttItemList(current: readonly AttrPair[], next: readonly AttrPair[] | null): CompAttrListItemVO[] {
    const rows =
      current.length === 0
        ? (next ?? []).map(([id, value]) => new CompAttrListItemVO(id, 0, value))
        : current.map(([id, value], i) => new CompAttrListItemVO(id, value, next?.[i]?.[1] ?? 0));
    return rows.filter(({ value, nextValue }) => value > 0 || nextValue > 0);
  }
}
