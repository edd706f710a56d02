/*
 * Serves the rows of three tables, head icons, head shots and chat icons, through three classes of
 * the same shape. Each groups its table by type once, when the instance is made, and answers
 * lookups by type from that map, while lookups by id go to DataCfg.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What players wear around their names: one accessor for each kind, each with its pieces by group. */

export class HeadIconCfg {
  static get instance(): HeadIconCfg {
    return accessor(HeadIconCfg);
  }

  /**
   * Built once per instance, so rows that reach the table later don't show up in getCfgByType.
   */
  private readonly byType = groupBy(DataCfg.rows("head_icon"), (row) => row.type);

  getCfgById(id: number): RowOf<"head_icon"> | null {
    return DataCfg.getCfgById("head_icon", id);
  }

  getCfgByType(type: number): readonly RowOf<"head_icon">[] {
    return this.byType.get(type) ?? [];
  }
}

export class HeadShotCfg {
  static get instance(): HeadShotCfg {
    return accessor(HeadShotCfg);
  }

  private readonly byType = groupBy(DataCfg.rows("head_shot"), (row) => row.type);

  getCfgById(id: number): RowOf<"head_shot"> | null {
    return DataCfg.getCfgById("head_shot", id);
  }

  /**
   * A type without rows gives an empty list, so callers can loop without a check.
   */
  getCfgByType(type: number): readonly RowOf<"head_shot">[] {
    return this.byType.get(type) ?? [];
  }
}

export class ChatIconCfg {
  static get instance(): ChatIconCfg {
    return accessor(ChatIconCfg);
  }

  private readonly byType = groupBy(DataCfg.rows("chat_icon"), (row) => row.type);

  getCfgById(id: number): RowOf<"chat_icon"> | null {
    return DataCfg.getCfgById("chat_icon", id);
  }

  getCfgByType(type: number): readonly RowOf<"chat_icon">[] {
    return this.byType.get(type) ?? [];
  }
}
