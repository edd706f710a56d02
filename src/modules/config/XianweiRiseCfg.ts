/*
 * Finds ranks of position in two ways: by place in ids, which follows the table's own order, and
 * by arithmetic on the id. The first copes with gaps in the numbering, while the second expects
 * stages of four ranks that follow one another. Both end in getCfgById.
 */
import type { RowOf } from "../../../content/table";
import { getColorByQuality } from "../common/colours";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Rank = RowOf<"position_rise">;

const RANKS_OF_A_STAGE = 4;

/** The ranks of position: stage × 100 + 1 to 4. */
export class XianweiRiseCfg {
  static get instance(): XianweiRiseCfg {
    return accessor(XianweiRiseCfg);
  }

  readonly ids = DataCfg.rows("position_rise").map(({ id }) => id);

  get minLv(): number {
    return this.ids[0] ?? 0;
  }

  get maxLv(): number {
    return this.ids.at(-1) ?? 0;
  }

  get minLvStage(): number {
    return Math.floor(this.minLv / 10);
  }

  get maxLvStage(): number {
    return Math.floor(this.maxLv / 10);
  }

  getCfgById(id: number): Rank | null {
    return DataCfg.getCfgById("position_rise", id);
  }

  /**
   * With dir 0 the id itself is looked up; 1 goes to the next rank, any other value to the
   * previous one.
   */
  getXianweiRiseByLevel(id: number, dir = 0): Rank | null {
    const side = dir === 0 ? id : this.getSideId(id, dir);
    return side === null ? null : this.getCfgById(side);
  }

  /** The next (1) or the previous rank. */
  getSideId(id: number, dir: number): number | null {
    const at = this.ids.indexOf(id);
    // Without the check, an unknown id (-1) would have the first rank as its next.
    return at < 0 ? null : (this.ids[at + (dir === 1 ? 1 : -1)] ?? null);
  }

  getShortName(id: number): string {
    const name = this.getCfgById(id)?.name ?? "";
    return name.length > 2 ? `[${name.slice(0, 2)}]` : name;
  }

  getQualityColor(id: number): string {
    const row = this.getCfgById(id);
    return row ? getColorByQuality(row.quality) : "";
  }

  getPrevCfgById(id: number): Rank | null {
    const stage = Math.floor(id / 100);
    // 301 goes back to 2 × 100 + 4 = 204, but 302 simply to 301.
    return this.getCfgById(id % 100 === 1 ? (stage - 1) * 100 + RANKS_OF_A_STAGE : id - 1);
  }

  /** The first rank of the next stage. */
  getNextAwardCfgByLv(id: number): Rank | null {
    return this.getCfgById((Math.floor(id / 100) + 1) * 100 + 1);
  }

  getStageIndex(index: number, dir: number): number {
    return this.ids.includes((index + dir) * 10 + 1) ? index + dir : index;
  }
}
