import type { RowOf } from "../../../content/table";
import { getStoneTypeById } from "../common/itemIds";
import { PlayerModel } from "../player/PlayerModel";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

const FOR_ALL = 0;

/** One accessor for each table that describes items. */

export class ItemEquipCfg {
  static get instance(): ItemEquipCfg {
    return accessor(ItemEquipCfg);
  }

  /** Without an occupation the player's own counts. A piece that is the same for all has one row. */
  getItemCfgById(id: number, occ = 0): RowOf<"item_equip"> | null {
    const wearer = occ > 0 ? occ : PlayerModel.instance.occ;
    return DataCfg.getCfgByKeys("item_equip", id, wearer) ?? DataCfg.getCfgByKeys("item_equip", id, FOR_ALL);
  }
}

export class ItemMaterialCfg {
  static get instance(): ItemMaterialCfg {
    return accessor(ItemMaterialCfg);
  }

  getItemCfgById(id: number): RowOf<"item_material"> | null {
    return DataCfg.getCfgById("item_material", id);
  }
}

export class ItemStoneCfg {
  static get instance(): ItemStoneCfg {
    return accessor(ItemStoneCfg);
  }

  getItemCfgById(id: number): RowOf<"item_stone"> | null {
    return DataCfg.getCfgById("item_stone", id);
  }
}

export class ItemBeastCfg {
  static get instance(): ItemBeastCfg {
    return accessor(ItemBeastCfg);
  }

  getItemCfgById(id: number): RowOf<"item_beast"> | null {
    return DataCfg.getCfgById("item_beast", id);
  }
}

export class RuneRefineCfg {
  static get instance(): RuneRefineCfg {
    return accessor(RuneRefineCfg);
  }

  /** The core runes that stand for the two special places, each in its first level. */
  readonly yang: number;
  readonly yin: number;

  constructor() {
    const cores = DataCfg.rows("rune_refine").filter(({ id }) => id % 10_000 === 1 && getStoneTypeById(id) >= 90);
    [this.yang, this.yin] = [cores[0]?.id ?? 0, cores[1]?.id ?? 0];
  }

  getCfgById(id: number): RowOf<"rune_refine"> | null {
    return DataCfg.getCfgById("rune_refine", id);
  }
}
