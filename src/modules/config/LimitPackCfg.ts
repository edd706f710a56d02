import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Pack = RowOf<"limit_pack">;
type Offer = readonly [packId: number, unused: unknown, endTime: number, ...rest: unknown[]];

/** The packs that are sold for a limited time. */
export class LimitPackCfg {
  static get instance(): LimitPackCfg {
    return accessor(LimitPackCfg);
  }

  /** What the server offers now, set by the feature that is told; null before it was. */
  static offers: () => readonly Offer[] | null = () => null;

  getCfgByID(id: number): Pack | null {
    return DataCfg.getCfgById("limit_pack", id);
  }

  getCfgByLevel(id: number): Pack | null {
    return this.getCfgByID(id);
  }

  getCfg(): readonly Pack[] {
    return DataCfg.rows("limit_pack");
  }

  /** The packs of a type that can be had now; a free one hides those that cost. */
  getCfgByPackType(type: number): Pack[] {
    const offers = LimitPackCfg.offers();
    if (!offers) return [];
    const packs = (offers.length > 0 ? this.offered() : this.getCfg()).filter((pack) => pack.type === type);
    const free = packs.filter((pack) => pack.cost <= 0);
    return free.length > 0 ? free : packs;
  }

  /** For each type the pack that is offered now. */
  getLayerCfg(): ReadonlyMap<number, Pack> {
    return indexBy(this.offered(), (pack) => pack.type);
  }

  private offered(): Pack[] {
    const now = GlobalData.serverTime;
    return (LimitPackCfg.offers() ?? []).flatMap(([id, , endTime]) => {
      const pack = endTime > now ? this.getCfgByID(id) : null;
      return pack ? [pack] : [];
    });
  }
}
