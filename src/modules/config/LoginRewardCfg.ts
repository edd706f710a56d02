import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What coming brings, by the type and parameter that the server sends. */
export class LoginRewardCfg {
  static get instance(): LoginRewardCfg {
    return accessor(LoginRewardCfg);
  }

  getCfgBytype(rankedType: number, typeParame: number): readonly RowOf<"login_reward">[] {
    return DataCfg.rows("login_reward").filter((row) => row.rankedType === rankedType && row.typeParame === typeParame);
  }
}
