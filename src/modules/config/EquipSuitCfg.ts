import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Suit = RowOf<"equip_suit">;

const classOf = (id: number): number => Math.floor(id / 10);
const two = (value: number): string => `${value}`.padStart(2, "0");

/** Suits of equipment: class × 10 + kind. Some open when another one is active. */
export class EquipSuitCfg {
  static get instance(): EquipSuitCfg {
    return accessor(EquipSuitCfg);
  }

  readonly ids = DataCfg.rows("equip_suit").map(({ id }) => id);
  private readonly classes = groupBy(this.ids, classOf);
  private readonly opened = groupBy(DataCfg.rows("equip_suit"), (row) => row.needSuit);

  /** One tab each. */
  get bClassIds(): number[] {
    return [...this.classes.keys()];
  }

  getCfgById(id: number): Suit | null {
    return DataCfg.getCfgById("equip_suit", id);
  }

  getIdsBybClass(bClass: number): number[] | undefined {
    return this.classes.get(bClass);
  }

  getCfgBybsClass(bClass: number, kind: number): Suit | null {
    return this.getCfgById(bClass * 10 + kind);
  }

  /** The item that the suit wants on a part of the body. */
  getEquipId(suit: Suit | null | undefined, part: number): number {
    if (!suit) return 0;
    const [stage = 0, colour = 0, star = 0] = suit.grade;
    return Number(`5${two(stage)}${colour}${star}0${part}1`);
  }

  /** The suits that open with a suit, or with the last one before it that opens any. */
  getActiveIdsByYetId(id: number): number[] | undefined {
    for (let at = this.ids.indexOf(id); at >= 0; at--) {
      const suits = this.opened.get(this.ids[at] ?? 0);
      if (suits) return suits.map((suit) => suit.id);
    }
    return undefined;
  }

  /** The suit before (-1) or after another. */
  getIdById(id: number, dir: number): number | undefined {
    const at = this.ids.indexOf(id);
    return at < 0 ? undefined : this.ids[at + (dir === -1 ? -1 : 1)];
  }
}
