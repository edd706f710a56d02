import type { RowOf } from "../../../content/table";
import { isSixItem } from "../common/itemIds";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type ComposeRow = RowOf<"compose">;
export type ResolveRow = RowOf<"resolve">;

type Classed = { readonly topClass: readonly string[]; readonly subClass: readonly string[] };
/** Rows by top class, then by sub class, both in ascending order. */
type Classes<R> = Readonly<Record<number, Readonly<Record<number, readonly R[]>>>>;

function byClass<R extends Classed>(rows: readonly R[]): Classes<R> {
  const classes: Record<number, Record<number, R[]>> = {};
  for (const row of rows) {
    const [top, sub] = [Number(row.topClass[0]), Number(row.subClass[0])];
    ((classes[top] ??= {})[sub] ??= []).push(row);
  }
  return classes;
}

/** A list by top class; numbers without rows have no entry. */
function byTopClass<R>(classes: Classes<R>): (readonly R[] | undefined)[] {
  const list: (readonly R[] | undefined)[] = [];
  for (const [top, subs] of Object.entries(classes)) list[Number(top)] = Object.values(subs).flat();
  return list;
}

/** What can be made of what, and what things dissolve into. */
export class ComposeCfg {
  static get instance(): ComposeCfg {
    return accessor(ComposeCfg);
  }

  readonly tsClassComposeCfgs = byClass(DataCfg.rows("compose"));
  readonly tsClassResolveCfgs = byClass(DataCfg.rows("resolve"));
  private readonly recipes = new Map(DataCfg.rows("compose").map((row) => [row.id, row]));
  private readonly six = Object.fromEntries(
    DataCfg.rows("compose").flatMap((row) => {
      const [[mainId = 0] = []] = row.materials;
      return isSixItem(mainId) ? [[mainId, row]] : [];
    }),
  );
  private readonly needs = new Map(
    DataCfg.rows("compose").flatMap(({ materials: [main] }) => (main ? [[main[0], main[1]] as const] : [])),
  );

  /** What gear of the six sects advances to, by the item that advances. */
  getSixData(): Readonly<Record<number, ComposeRow>> {
    return this.six;
  }

  /** How many of an item make something new; 0 when it makes nothing. */
  getBagNum(itemId: number): number {
    return this.needs.get(itemId) ?? 0;
  }

  getComposeCfgById(composeId: number): ComposeRow | null {
    return this.recipes.get(composeId) ?? null;
  }

  getComposeCfgBySclass(topClass: number, subClass: number): readonly ComposeRow[] | undefined {
    return this.tsClassComposeCfgs[topClass]?.[subClass];
  }

  getComposeTclassLength(): readonly (readonly ComposeRow[] | undefined)[] {
    return byTopClass(this.tsClassComposeCfgs);
  }

  getComposeclasslist(topClass: number): Readonly<Record<number, readonly ComposeRow[]>> {
    return this.tsClassComposeCfgs[topClass] ?? {};
  }

  /** Sub class 0 stands for the top class itself. */
  getComposeclassName(topClass: number, subClass: number): string {
    const subs = this.getComposeclasslist(topClass);
    if (subClass > 0) return subs[subClass]?.[0]?.subClass[1] ?? "";
    return Object.values(subs)[0]?.[0]?.topClass[1] ?? "";
  }

  getResolveCfgById(itemId: number): ResolveRow | null {
    return DataCfg.getCfgById("resolve", itemId);
  }

  getResolveCfgBySclass(topClass: number, subClass: number): readonly ResolveRow[] | undefined {
    return this.tsClassResolveCfgs[topClass]?.[subClass];
  }

  getResolveTclassLength(): readonly (readonly ResolveRow[] | undefined)[] {
    return byTopClass(this.tsClassResolveCfgs);
  }
}
