import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Title = RowOf<"designation">;

const FROM_ITEM = 12;

/** The titles of players. */
export class DesignationCfg {
  static get instance(): DesignationCfg {
    return accessor(DesignationCfg);
  }

  private readonly rows = DataCfg.rows("designation");
  private readonly byType = groupBy(this.rows, (row) => row.type);

  getCfgById(id: number): Title | null {
    return DataCfg.getCfgById("designation", id);
  }

  getCfgByType(type: number): Title[] | undefined {
    return this.byType.get(type);
  }

  get_arr(): readonly Title[] {
    return this.rows;
  }

  /** The titles that the chat shows. */
  getChatShowArr(): Title[] {
    return this.rows.filter((row) => row.chat > 0);
  }

  /** The type of the title that an item grants; -1 when it grants none. */
  getTypeByItemid(itemid: number): number {
    return this.rows.find(({ source }) => source[0] === FROM_ITEM && source[1]?.[0] === itemid)?.type ?? -1;
  }
}
