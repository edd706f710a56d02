/*
 * Looks quiz questions up by number in the prevent_fool table and gives their count, which is the
 * last number only while the numbering has no gaps.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The questions of the quiz about swindlers, numbered from 1. */
export class PreventFoolCfg {
  static get instance(): PreventFoolCfg {
    return accessor(PreventFoolCfg);
  }

  get maxLen(): number {
    return DataCfg.rows("prevent_fool").length;
  }

  getCfgById(question: number): RowOf<"prevent_fool"> | null {
    return DataCfg.getCfgById("prevent_fool", question);
  }
}
