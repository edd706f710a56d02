/*
 * Gives typed access to four tables: levels, level details, avatars and buffs. No rows are kept
 * here; each getter passes its number to `DataCfg` as the row id, and callers must handle null.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The game on the river. */
export class ShootingGameCfg {
  static get instance(): ShootingGameCfg {
    return accessor(ShootingGameCfg);
  }

  getLvCfg(level: number): RowOf<"shooting_level"> | null {
    return DataCfg.getCfgById("shooting_level", level);
  }

  getLvDetailCfg(level: number): RowOf<"shooting_detail"> | null {
    return DataCfg.getCfgById("shooting_detail", level);
  }

  getAvatarCfg(id: number): RowOf<"shooting_avatar"> | null {
    return DataCfg.getCfgById("shooting_avatar", id);
  }

  getBuffCfg(id: number): RowOf<"shooting_buff"> | null {
    return DataCfg.getCfgById("shooting_buff", id);
  }
}
