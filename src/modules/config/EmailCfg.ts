import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The letters whose text the game knows. */
export class EmailCfg {
  static get instance(): EmailCfg {
    return accessor(EmailCfg);
  }

  getCfg(letter: number): RowOf<"email"> | null {
    return DataCfg.getCfgById("email", letter);
  }
}
