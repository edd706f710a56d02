import type { RowOf } from "../../../content/table";
import { ascending, groupBy } from "../../utils/collections/indexes";
import { getStoneTypeById } from "../common/itemIds";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Rune = RowOf<"item_rune">;

const RESOLVE_LAYER = -1;
const CORE = 9;

const kindOf = ({ id }: Rune): number => Math.floor(id / 1_000_000) % 10;

/** Runes by their base ids, and by the layer that unlocks them; the core runes are those of layer -1. */
export class ItemRuneCfg {
  static get instance(): ItemRuneCfg {
    return accessor(ItemRuneCfg);
  }

  private readonly layers: ReadonlyMap<number, Rune[]>;
  /** In ascending order. */
  readonly unlockLayerArr: readonly number[];
  readonly resolveRuneSubTypeId: number;

  constructor() {
    const rows = DataCfg.rows("item_rune");
    const unlocked = rows.filter((row) => row.layer !== RESOLVE_LAYER || kindOf(row) === CORE);
    const layers = groupBy(unlocked, (row) => (kindOf(row) === CORE ? RESOLVE_LAYER : row.layer));
    // The layer of a core rune is there too, even when no other rune opens with it.
    for (const { layer } of rows) if (layer !== RESOLVE_LAYER && !layers.has(layer)) layers.set(layer, []);
    this.layers = layers;
    this.unlockLayerArr = ascending(layers.keys());
    this.resolveRuneSubTypeId = getStoneTypeById(rows.findLast((row) => row.layer === RESOLVE_LAYER)?.id ?? 1);
  }

  getCfgById(itemId: number): Rune | null {
    return DataCfg.getCfgById("item_rune", itemId);
  }

  getCfgByUnlock(layer: number): Rune[] | undefined {
    return this.layers.get(layer);
  }
}
