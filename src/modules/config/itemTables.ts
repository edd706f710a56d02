import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** One accessor for each table that describes items. */

export class ItemEquipCfg {
  static get instance(): ItemEquipCfg {
    return accessor(ItemEquipCfg);
  }

  getItemCfgById(id: number): RowOf<"item_equip"> | null {
    return DataCfg.getCfgById("item_equip", id);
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

  getCfgById(id: number): RowOf<"rune_refine"> | null {
    return DataCfg.getCfgById("rune_refine", id);
  }
}
