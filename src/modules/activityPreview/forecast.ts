import type { RowOf } from "../../../content/table";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";

/** What of the day is worth a reminder, as far as the player has come. */
export const forecast = (): readonly RowOf<"activity_all">[] =>
  DataCfg.rows("activity_all").filter(({ id, reminds }) => reminds > 0 && FuncOpenModel.instance.getFuncIsOpen(id));
