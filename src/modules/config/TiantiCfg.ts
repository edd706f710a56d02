import type { Cfgs, RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The grades of the ladder. */
export class TiantiCfg {
  static get instance(): TiantiCfg {
    return accessor(TiantiCfg);
  }

  get cfgs(): readonly RowOf<"tianti">[] {
    return DataCfg.rows("tianti");
  }

  getCfgById(id: number): RowOf<"tianti"> | null {
    return DataCfg.getCfgById("tianti", id);
  }

  getCfgMaxId(): number {
    return Math.max(0, ...this.cfgs.map(({ id }) => id));
  }

  /** From this score on there is nothing more to reach. */
  getCfgMaxSocre(): number {
    return this.getCfgById(this.getCfgMaxId())?.score ?? 0;
  }

  /** The grade of somebody with that score. */
  gradeAt(score: number): number {
    return this.cfgs.find((row) => score < row.score)?.id ?? this.getCfgMaxId();
  }
}

/** What the ladder pays for places and for taking part. */
export class TiantiAwardsCfg {
  static get instance(): TiantiAwardsCfg {
    return accessor(TiantiAwardsCfg);
  }

  get cfgs(): Cfgs<"tianti_award"> {
    return DataCfg.getCfgs("tianti_award");
  }

  get rows(): readonly RowOf<"tianti_award">[] {
    return DataCfg.rows("tianti_award");
  }
}
